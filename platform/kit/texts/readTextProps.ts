import type { TextProps } from 'react-native';

const isText = (value: unknown) => typeof value === 'string';

/** Configured texts say "2" and "true", where Android takes a number and a flag alone. */
export function readTextProps<Props extends TextProps>(props: Props): Props {
  const { numberOfLines, selectable } = props;
  if (!isText(numberOfLines) && !isText(selectable)) return props;
  return {
    ...props,
    numberOfLines: Number(numberOfLines) || undefined,
    selectable: String(selectable) === 'true',
  };
}
