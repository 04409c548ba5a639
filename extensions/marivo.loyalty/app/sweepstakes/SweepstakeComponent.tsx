/*
 * Draws a sweepstake as a large card with picture, short description, deadline and button. The
 * card and its button share one press handler that hands the sweepstake to the caller; nothing is
 * entered here. isOpen decides whether the button looks active, and getButtonText words the same
 * state. Picture, description and deadline are left out when there is nothing to show.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { Dimensions } from 'react-native';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  connectStyle,
  ScalableImage,
  type Style,
  Text,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { getRewardPreviewImage } from '../rewards/rewardRecord';
import type { Bounty } from '../state/types';
import { getSweepstakeShortDescription } from './getSweepstakeShortDescription';

interface Props {
  sweepstake: Bounty;
  /**
   * Called for a press anywhere on the card, so also for a sweepstake whose button is disabled.
   */
  onSweepstakePress: (sweepstake: Bounty) => void;
  /** By how much the picture is less wide than the window. */
  horizontalOffset?: number;
  style: Style;
}

/**
 * Spread before the theme's button style, so a width given there wins.
 */
const AUTOMATIC_WIDTH = { width: 'auto' };

const text = textsOf(ext('sweepstakeComponent'));

/**
 * Taking part already closes the sweepstake for this member, even if can_participate is still set.
 * A missing can_participate counts as no.
 */
const isOpen = ({ can_participate, is_participating }: Bounty) =>
  Boolean(can_participate) && !is_participating;

function getButtonText(sweepstake: Bounty) {
  const { is_expired, is_participating, valid_from } = sweepstake;
  // Comes before the other states, so an expired sweepstake says so even to someone who took part.
  if (is_expired) {
    // With is_expired set, a start in the future means it hasn't begun: a valid_from of tomorrow
    // gives 'startSoon', one of last week 'expiredButtonText'.
    const isAhead = Boolean(valid_from) && dayjs(valid_from).isAfter(dayjs());
    return text(isAhead ? 'startSoon' : 'expiredButtonText');
  }
  if (is_participating) return text('alreadyParticpatingButtonText');
  return text(isOpen(sweepstake) ? 'participateButtonText' : 'cannotParticipateButtonText');
}

function SweepstakeComponentView({
  sweepstake,
  onSweepstakePress,
  horizontalOffset = 0,
  style,
}: Props) {
  const picture = getRewardPreviewImage(sweepstake);
  const description = getSweepstakeShortDescription(sweepstake.description);
  // dayjs(undefined) is the current time, so without this check a sweepstake with no end would
  // show today as its deadline. Text that is no date is caught by isValid below.
  const deadline = sweepstake.valid_until ? dayjs(sweepstake.valid_until) : undefined;
  const isActive = isOpen(sweepstake);
  const press = () => onSweepstakePress(sweepstake);
  // The picture is as wide as the window less the offset: 390 - 32 = 358. The button is disabled
  // when the sweepstake isn't open or has expired, while the card around it still reacts to a
  // press.
  return (
    <Touchable activeOpacity={0.8} style={style.wrapper} onPress={press}>
      {picture ? (
        <View style={style.imageContainer}>
          <ScalableImage
            source={{ uri: picture }}
            width={Dimensions.get('window').width - horizontalOffset}
          />
        </View>
      ) : null}
      <View style={style.textContainer}>
        <Title styleName="h-center" style={style.title}>
          {sweepstake.name}
        </Title>
        {description ? <Text style={style.description}>{description}</Text> : null}
        {deadline?.isValid() ? (
          <Text style={style.expirationDate}>
            {text('participationDeadlineText', { deadline: deadline.format(getDateFormat().date) })}
          </Text>
        ) : null}
      </View>
      <PelnaButton
        styleName="general md-pelna-button"
        viewStyle={style.buttonWrapper}
        buttonStyle={{ ...AUTOMATIC_WIDTH, ...style.button }}
        isButtonActive={isActive}
        disabled={!isActive || sweepstake.is_expired}
        onPress={press}
      >
        <Text>{getButtonText(sweepstake)}</Text>
      </PelnaButton>
    </Touchable>
  );
}

/** A sweepstake as a large card. */
export const SweepstakeComponent = memo(
  connectStyle(ext('SweepstakeComponent'))(SweepstakeComponentView),
);
