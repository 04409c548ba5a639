import type { ReactNode, Ref } from 'react';
import type { Text as NativeText } from 'react-native';
import { connectStyle, Divider, hasLargeText, type Style, Title, View } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  titleText: string;
  titleRef?: Ref<NativeText>;
  /** Draws a line below the header. */
  showSeparator?: boolean;
  backgroundColor?: string;
  LeftComponent?: ReactNode;
  RightComponent?: ReactNode;
  style: Style;
}

/** Where the sheet rests between two points of the screen, content would shine through above. */
const OVERLAP = { marginTop: -1, paddingTop: 1 };

/** Shares of the width: a large title needs more of it. */
const getShares = () => (hasLargeText() ? { side: 20, middle: 60 } : { side: 30, middle: 40 });

const BottomSheetHeaderView = ({
  titleText,
  titleRef,
  showSeparator = false,
  backgroundColor = 'transparent',
  LeftComponent,
  RightComponent,
}: Props) => {
  const { side, middle } = getShares();
  return (
    <View style={[OVERLAP, { backgroundColor }]}>
      <View styleName="horizontal v-center md-gutter-vertical">
        <View styleName="h-start md-gutter-left" style={{ flex: side }}>
          {LeftComponent}
        </View>
        <View styleName="h-center sm-gutter-horizontal" style={{ flex: middle }}>
          <Title ref={titleRef} numberOfLines={1} maxFontSizeMultiplier={1.4}>
            {titleText}
          </Title>
        </View>
        <View styleName="h-end md-gutter-right" style={{ flex: side }}>
          {RightComponent}
        </View>
      </View>
      {showSeparator ? <Divider styleName="line" /> : null}
    </View>
  );
};

/** A title between two slots. */
export const BottomSheetHeader = connectStyle(ext('header'))(BottomSheetHeaderView);
