import type { ReactNode } from 'react';
import { connectStyle, Divider, type Style, Title, View } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  titleText: string;
  /** Draws a line below the header. */
  showSeparator?: boolean;
  backgroundColor?: string;
  LeftComponent?: ReactNode;
  RightComponent?: ReactNode;
  style: Style;
}

const SIDE = { flex: 30 };
const MIDDLE = { flex: 40 };

const BottomSheetHeaderView = ({
  titleText,
  showSeparator = false,
  backgroundColor = 'transparent',
  LeftComponent,
  RightComponent,
}: Props) => (
  <View>
    <View styleName="horizontal v-center md-gutter-vertical" style={{ backgroundColor }}>
      <View styleName="h-start md-gutter-left" style={SIDE}>
        {LeftComponent}
      </View>
      <View styleName="h-center sm-gutter-horizontal" style={MIDDLE}>
        <Title numberOfLines={1} maxFontSizeMultiplier={1.4}>
          {titleText}
        </Title>
      </View>
      <View styleName="h-end md-gutter-right" style={SIDE}>
        {RightComponent}
      </View>
    </View>
    {showSeparator ? <Divider styleName="line" /> : null}
  </View>
);

/** A title between two slots. */
export const BottomSheetHeader = connectStyle(ext('header'))(BottomSheetHeaderView);
