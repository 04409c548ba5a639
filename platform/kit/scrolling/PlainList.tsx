import { drawInside, type StyleInput, useResolvedStyle } from '../engine/kit';
import { BaseList, type BaseListProps } from './BaseList';

export type PlainListProps<Item> = Omit<BaseListProps<Item>, 'refreshControlStyle'> & {
  style?: StyleInput;
  styleName?: string;
};

const connection = { styleName: 'trellik.ui.PlainList', startsAfresh: true };

/** React Native's list, for whoever needs its whole interface; see `ListView` for the usual one. */
export function PlainList<Item>({ style, styleName, ...props }: PlainListProps<Item>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  return drawInside(resolved, <BaseList {...props} style={resolved.native} />, true);
}
