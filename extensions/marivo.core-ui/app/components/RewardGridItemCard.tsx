import { connectStyle, type TextProps } from '~/platform/kit';
import { ext } from '../const';
import { CardText } from './CardText';
import { TallCard, type TallCardProps } from './TallCard';

interface Props extends Omit<TallCardProps, 'belowTitle'> {
  /** Until when the reward is offered. */
  validUntil?: string;
  validUntilProps?: Partial<TextProps>;
}

const RewardGridItemCardView = ({ validUntil = '', validUntilProps, ...props }: Props) => (
  <TallCard
    {...props}
    // The price needs them on narrow phones.
    subtitleProps={{ numberOfLines: 2, ...props.subtitleProps }}
    belowTitle={
      <CardText
        // A blank keeps the line, so that cards beside one another stay aligned.
        text={validUntil || '\u00a0'}
        {...validUntilProps}
        style={props.style.validUntilStyles}
      />
    }
  />
);

/** A reward in the cell of a grid. */
export const RewardGridItemCard = connectStyle(ext('RewardGridItemCard'))(RewardGridItemCardView);
