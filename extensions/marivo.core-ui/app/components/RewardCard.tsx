import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { connectStyle, hasLargeText, Image, ProgressBar, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { BaseCard } from './BaseCard';
import { CardText } from './CardText';
import type { CardProps } from './TallCard';

interface Props extends CardProps {
  /** At the card's end. */
  right?: ReactNode;
  /** On the title's line, after the title; below the texts when there is no room. */
  ctaButton?: ReactNode;
}

/** Below this width a button leaves too little of the title's line. */
const NARROW = 360;

const RewardCardView = ({
  imageSource,
  imageProps,
  title = '',
  titleProps,
  subtitle = '',
  subtitleProps,
  progress,
  showProgressBar = true,
  elevation,
  onPress,
  additionalContent,
  right,
  ctaButton,
  style,
}: Props) => {
  const { width } = useWindowDimensions();
  const hasRoomBeside = width >= NARROW && !hasLargeText();
  const card = (
    <BaseCard style={style.cardStyle} elevation={elevation}>
      {imageSource ? (
        <View style={style.imageContainer}>
          <Image source={imageSource} {...imageProps} style={style.imageStyle} />
        </View>
      ) : null}
      <View style={style.verticalContainer}>
        <View styleName="horizontal">
          <CardText text={title} numberOfLines={2} {...titleProps} style={style.titleStyles} />
          {hasRoomBeside ? ctaButton : null}
        </View>
        <CardText
          text={subtitle}
          numberOfLines={1}
          {...subtitleProps}
          style={style.subtitleStyles}
        />
        {showProgressBar ? (
          <View style={style.progressBarContainer}>
            <ProgressBar {...style.progressBar} progress={progress} />
          </View>
        ) : null}
        {additionalContent}
        {ctaButton && !hasRoomBeside ? (
          <View styleName="horizontal h-end sm-gutter-top">{ctaButton}</View>
        ) : null}
      </View>
      {right}
    </BaseCard>
  );
  return onPress ? <Touchable onPress={() => onPress()}>{card}</Touchable> : card;
};

/** A reward in a row: a small picture, the texts, and room at the end. */
export const RewardCard = connectStyle(ext('RewardCard'))(RewardCardView);
