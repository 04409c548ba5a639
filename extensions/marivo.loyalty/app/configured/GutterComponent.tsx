import { type Style, View } from '~/platform/kit';

interface Props {
  /** The kit's variants, such as "lg-gutter-top". */
  styleName?: string;
  style?: Style;
}

/** Space between the components of a configured screen. */
export const GutterComponent = ({ styleName = '', style }: Props) => (
  <View styleName={styleName} style={style} />
);
