/*
 * Draws one poll of a list as a touchable row with its picture, its name and a caption. It keeps
 * no state and hands the whole poll back through onPress.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  Caption,
  connectStyle,
  Image,
  Row,
  SoftHyphens,
  type Style,
  Subtitle,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import type { Poll } from '../state/types';

interface Props {
  poll: Poll;
  onPress: (poll: Poll) => void;
  style: Style;
}

/**
 * A poll that the member has already answered never shows its points. A missing value counts as 0,
 * so a poll without points still gets the points text, with a count of 0.
 */
const describe = ({ throttled, points = 0 }: Poll) =>
  throttled
    ? I18n.t(ext('pollListScreen.alreadyParticipatedText'))
    : I18n.t(ext('pollListScreen.pollVotingPoints'), { count: points });

function PollRowView({ poll, onPress, style }: Props) {
  return (
    <Touchable accessibilityRole="button" onPress={() => onPress(poll)}>
      <Row>
        <Image
          source={{ uri: poll.image ?? '' }}
          styleName="small placeholder"
          style={style.picture}
        />
        <View styleName="vertical">
          <Subtitle>
            <SoftHyphens>{poll.name ?? ''}</SoftHyphens>
          </Subtitle>
          <Caption style={poll.throttled ? undefined : style.invitation}>{describe(poll)}</Caption>
        </View>
      </Row>
    </Touchable>
  );
}

/** A poll in the list, with what a vote earns. */
export const PollRow = connectStyle(ext('PollRow'))(PollRowView);
