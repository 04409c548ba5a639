/*
 * Shows the picture, name and price of a reward in one row, and on request the points that would
 * remain. It calculates from the reward it is given and changes nothing.
 */
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Caption, Image, Row, Subtitle, View } from '~/platform/kit';
import FALLBACK from '../../assets/image-fallback.png';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';
import { getCustomerRelationshipPoints, isStampReward } from '../rewardRecord';

interface Props {
  bounty: Bounty;
  /** Tells what is left after redeeming so many. */
  quantity?: number;
}

/**
 * The text gets the number twice: bare as count, by which the plural is chosen, and formatted as
 * amount.
 */
const getText = (key: string, count: number): string =>
  I18n.t(ext(`redeemInShopBountyScreen.${key}`), { count, amount: formatNumberWithLocale(count) });

/** What is about to be redeemed, and its price. */
export function RewardSummary({ bounty, quantity }: Props) {
  // A missing price counts as 0, so the subtraction below still gives a number.
  const needed = bounty.needed_points ?? 0;
  // With 500 points, a price of 100 and a quantity of 3, the last line tells 500 - 300 = 200. It
  // is left out for an undefined quantity, not for 0.
  return (
    <Row>
      <Image
        source={{ uri: bounty.image }}
        placeholderSource={FALLBACK}
        styleName="small rounded-corners"
      />
      <View styleName="vertical">
        <Subtitle>{bounty.name}</Subtitle>
        <Caption>
          {getText(isStampReward(bounty) ? 'neededStamps' : 'neededPoints', needed)}
        </Caption>
        {quantity === undefined ? null : (
          <Caption>
            {getText('remainingPoints', getCustomerRelationshipPoints(bounty) - needed * quantity)}
          </Caption>
        )}
      </View>
    </Row>
  );
}
