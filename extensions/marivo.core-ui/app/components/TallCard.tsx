import type { ReactNode } from 'react';
import {
  Image,
  type ImageProps,
  ProgressBar,
  type Style,
  type TextProps,
  Touchable,
  View,
} from '~/platform/kit';
import { BaseCard } from './BaseCard';
import { CardText } from './CardText';

/** What every reward card takes. */
export interface CardProps {
  imageSource?: ImageProps['source'];
  imageProps?: Partial<ImageProps>;
  title?: ReactNode;
  titleProps?: Partial<TextProps>;
  subtitle?: ReactNode;
  subtitleProps?: Partial<TextProps>;
  /** Filled share of the progress bar, 0 to 1. */
  progress?: number;
  showProgressBar?: boolean;
  elevation?: number;
  onPress?: () => void;
  /** Below the card's texts. */
  additionalContent?: ReactNode;
  style: Style;
}

export interface TallCardProps extends CardProps {
  /** A short label in a rounded chip. */
  chipText?: string;
  chipTextProps?: Partial<TextProps>;
  /** Between the title and the progress bar. */
  belowTitle?: ReactNode;
}

/** A tall picture over the texts: the frame of the large card and of the one for grids. */
export const TallCard = ({
  imageSource,
  imageProps,
  title = '',
  titleProps,
  subtitle = '',
  subtitleProps,
  chipText = '',
  chipTextProps,
  belowTitle,
  progress,
  showProgressBar = true,
  elevation,
  onPress,
  additionalContent,
  style,
}: TallCardProps) => (
  <Touchable styleName="flexible" onPress={() => onPress?.()}>
    <BaseCard style={style.cardStyle} elevation={elevation}>
      <View style={style.imageContainer}>
        <Image source={imageSource} {...imageProps} style={style.imageStyle} />
      </View>
      <CardText text={title} numberOfLines={2} {...titleProps} style={style.titleStyles} />
      {belowTitle}
      {/* There without its bar, too, so that the cards of a list keep one height. */}
      <View style={style.progressBarContainer}>
        {showProgressBar ? <ProgressBar {...style.progressBar} progress={progress} /> : null}
      </View>
      <View style={style.horizontalContainer}>
        <CardText
          text={subtitle}
          numberOfLines={1}
          {...subtitleProps}
          style={style.subtitleStyles}
        />
        <CardText text={chipText} numberOfLines={1} {...chipTextProps} style={style.chipStyles} />
      </View>
      {additionalContent}
    </BaseCard>
  </Touchable>
);
