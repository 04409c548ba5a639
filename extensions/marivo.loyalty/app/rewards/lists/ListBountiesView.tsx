/*
 * Draws one row of a list, with the preview image beside a layout picked for the record. Two
 * choices lead to that layout: sweepstake or reward, then newer or older design. All four layouts
 * get the same props, so they have to accept the same set. The row is memoised and takes the login
 * state from the store itself, so lists need not pass it.
 */
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { isAuthenticated } from '~/extensions/marivo.auth/app/state/selectors';
import { connectStyle, Divider, Row, type Style, Touchable } from '~/platform/kit';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';
import { PlainSweepstakeRow } from '../../sweepstakes/PlainSweepstakeRow';
import { SweepstakeRow } from '../../sweepstakes/SweepstakeRow';
import { navigateToRewardDetailScreen } from './navigateToRewardDetailScreen';
import { PlainRewardRow } from './PlainRewardRow';
import { RewardRow } from './RewardRow';
import { PreviewImage } from './RowParts';

/** How lists want their rows drawn. */
export interface RewardRowOptions {
  /** "no" draws the older rows. */
  newBountyLayout?: string;
  showBountyShopInList?: boolean;
  redeemButtonPosition?: string;
  /**
   * Just the style is used, and it goes to the preview image, not to the layout.
   */
  bountyPreviewImage?: { style?: Style };
}

interface Props extends RewardRowOptions {
  bounty: Bounty;
  style: Style;
}

function ListBountiesViewView({
  bounty,
  newBountyLayout = 'yes',
  showBountyShopInList = true,
  redeemButtonPosition,
  bountyPreviewImage,
  style,
}: Props) {
  const isLoggedIn = useSelector(isAuthenticated);
  // Each pair holds the newer row first and the older one second; swapping them would reverse the
  // meaning of newBountyLayout.
  const [NewRow, OldRow] = bounty.contest
    ? [SweepstakeRow, PlainSweepstakeRow]
    : [RewardRow, PlainRewardRow];
  // Exactly "no" gives the older row. Any other text, as well as a missing value, gives the newer
  // one.
  const Layout = newBountyLayout === 'no' ? OldRow : NewRow;
  // The press area spans the image, the layout and the divider, and hands the whole record to the
  // navigation, which can choose the screen by it.
  return (
    <Touchable
      testID={`reward.item.${bounty.id}`}
      accessibilityRole="link"
      onPress={() => navigateToRewardDetailScreen(bounty)}
    >
      <Row>
        <PreviewImage bounty={bounty} style={bountyPreviewImage?.style} />
        <Layout
          bounty={bounty}
          isLoggedIn={isLoggedIn}
          showBountyShopInList={showBountyShopInList}
          redeemButtonPosition={redeemButtonPosition}
          style={style}
        />
      </Row>
      <Divider styleName="line" />
    </Touchable>
  );
}

/** One reward or sweepstake in a list; a press opens its details. */
export const ListBountiesView = memo(connectStyle(ext('ListBountiesView'))(ListBountiesViewView));
