/*
 * Lays out one poll on a scrolling page: picture, title, the buttons that begin the vote, the link
 * to the results, the HTML description and the voting window. It keeps no state and passes each
 * press to a callback. Optional parts disappear when their data or callback is missing.
 */
import { useWindowDimensions } from 'react-native';
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { QR_CODE_SCAN_ICON } from '~/extensions/marivo.pelnova/app/icons';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  Caption,
  connectStyle,
  Heading,
  ScalableImage,
  ScrollView,
  type Style,
  Subtitle,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { describeVotingWindow } from '../services/votingWindow';
import type { Poll } from '../state/types';

interface Props {
  poll: Poll;
  /**
   * Called on each press, whether or not a vote is possible now. The page checks neither the dates
   * nor the throttling, so the parent has to refuse.
   */
  onStart: () => void;
  /** Given: the poll can also be answered with a scanned code alone. */
  onScan?: () => void;
  /**
   * Can be called only when the poll has show_results set, because the link is not drawn
   * otherwise.
   */
  onShowResults: () => void;
  style: Style;
}

const text = textsOf(ext('pollDetailScreen'));

function PollPage({ poll, onStart, onScan, onShowResults, style }: Props) {
  const { width } = useWindowDimensions();
  // The empty object covers a theme without a title style: both values are then undefined instead
  // of the read throwing.
  const { fontFamily, fontWeight } = style.title ?? {};
  const votingWindow = describeVotingWindow(poll);
  return (
    <ScrollView>
      {poll.image ? <ScalableImage source={{ uri: poll.image }} width={width} /> : null}
      <View styleName="lg-gutter-top md-gutter-horizontal" style={style.head}>
        <Heading
          styleName="h-center"
          style={{ ...style.title, ...getFontStyles(fontFamily, fontWeight) }}
        >
          {poll.name}
        </Heading>
        {onScan ? (
          <PelnaButton imageSource={QR_CODE_SCAN_ICON} onPress={onScan}>
            <Text>{text('startPollQrCodeButtonText')}</Text>
          </PelnaButton>
        ) : null}
        <PelnaButton iconName="start_poll" defaultIcon="page" onPress={onStart}>
          <Text>{text('startPollButtonText')}</Text>
        </PelnaButton>
        {poll.show_results ? (
          <Touchable
            accessibilityRole="button"
            styleName="text-link h-center"
            onPress={onShowResults}
          >
            <View style={style.underlineStyle}>
              <Subtitle styleName="h-center">{text('showResultsLinkText')}</Subtitle>
            </View>
          </Touchable>
        ) : null}
      </View>
      {poll.description ? <PelnaHtml html={poll.description} /> : null}
      {votingWindow ? <Caption styleName="h-center md-gutter">{votingWindow}</Caption> : null}
    </ScrollView>
  );
}

export const PollView = connectStyle(ext('PollDetailScreen'))(PollPage);
