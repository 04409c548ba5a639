import { drawInside, type StyleInput, useResolvedStyle } from '../engine/kit';
import { BaseList, type BaseListProps } from './BaseList';

export type PlainListProps<Item> = Omit<BaseListProps<Item>, 'refreshControlStyle'> & {
  style?: StyleInput;
  styleName?: string;
};

const connection = { styleName: 'trellik.ui.PlainList', startsAfresh: true };
/** What stands there instead of rows can use the whole height. */
const WHOLE_HEIGHT = { flexGrow: 1 };

/** React Native's list, for whoever needs its whole interface; see `ListView` for the usual one. */
export function PlainList<Item>({
  style,
  styleName,
  contentContainerStyle,
  ...props
}: PlainListProps<Item>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const isEmpty = !props.data?.length;
  return drawInside(
    resolved,
    <BaseList
      {...props}
      style={resolved.native}
      contentContainerStyle={[isEmpty && WHOLE_HEIGHT, contentContainerStyle]}
    />,
    true,
  );
}
