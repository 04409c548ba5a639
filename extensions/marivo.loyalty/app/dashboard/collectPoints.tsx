/*
 * Maps each entry's name to a function that decides from the dashboard whether the entry is shown
 * and then draws it. A condition that fails makes the function return a falsy value, which
 * `DashboardEntry` turns into null. Most entries are a `CollectPointsEntry`; those that pass it
 * the layout can become cards, and those that don't are drawn as buttons. Presses go to the shared
 * actions, to a screen or to a function of the dashboard.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { QR_CODE_SCAN_ICON } from '~/extensions/marivo.pelnova/app/icons';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import { Caption, Divider, Text, View } from '~/platform/kit';
import { canCheckIn } from '../collecting/collectActions';
import { ext } from '../const';
import { CollectPointsEntry } from './CollectPointsEntry';
import { CouponCodeField } from './CouponCodeField';
import type { DrawEntry } from './types';

/**
 * Defined outside the entries, so each drawing passes the same function.
 */
const openInstagram = () => navigateTo(ext('InstagramPostingScreen'));
const openPromoCodes = () => navigateTo(ext('PromoCodeListScreen'));

const caption = { marginLeft: 24, marginVertical: 20 };
/**
 * The same gap that `CollectPointsEntry` puts below its buttons, needed here because the payment
 * button is drawn without it.
 */
const lastButton = { marginBottom: 8 };

/** The ways to collect points, by their names in the backend's order. */
export const collectPoints: Record<string, DrawEntry> = {
  // Needs exactly 'sectionCard', whereas `CollectPointsEntry` draws a card for any value but
  // "button". Another value would therefore give cards without this caption.
  collectPointsCaption: ({ layout }) =>
    layout.collectPointsLayout === 'sectionCard' && (
      <>
        <Divider styleName="line" />
        <View styleName="horizontal" style={caption}>
          <Caption styleName="bold">{I18n.t(ext('collectPointsTitle'))}</Caption>
        </View>
      </>
    ),

  // Either switch is enough, but the camera extension is needed in both cases. The picture is used
  // only by the card, where it replaces the default icon. Texts are named after the prefix: the
  // button's is `invoiceRksvScanButtonText`, the card's title `invoiceRksvScanCardSectionTitle`.
  invoiceRksvScan: ({ layout, switches, actions }) =>
    (switches.hasServerOrder || switches.showReceiptButton) &&
    hasExtension('marivo.camera') && (
      <CollectPointsEntry
        layout={layout.collectPointsLayout}
        texts="invoiceRksvScan"
        iconName="invoice_rksv_scan"
        defaultIcon="take-a-photo"
        cardPicture={QR_CODE_SCAN_ICON}
        onPress={actions.scanReceipt}
        testID="loyalty.receiptScan"
      />
    ),

  // Exists only as a button: it is hidden in the card layout, and `CollectPointsEntry` falls back
  // to "button" as no layout is passed. It shows as loading for as long as `coupon.isRedeeming` is
  // set, which isn't tied to a scan.
  couponScan: ({ layout, switches, actions, coupon }) =>
    switches.showCouponButton &&
    layout.collectPointsLayout === 'button' &&
    hasExtension('marivo.camera') && (
      <CollectPointsEntry
        texts="couponScan"
        iconName="coupon-scan"
        defaultIcon="take-a-photo"
        loading={coupon.isRedeeming}
        onPress={actions.scanCoupon}
        testID="loyalty.couponScan"
      />
    ),

  // Coupons and typing by hand must both be switched on. The field gets the whole screen style,
  // since it reads several of its parts, such as `textInputStyle` and `textInputHeight`.
  manualCouponEntry: ({ layout, switches, coupon, style }) =>
    switches.couponEnabled &&
    switches.manualCodeEntry &&
    layout.collectPointsLayout === 'button' && (
      <CouponCodeField redeem={coupon.redeem} style={style} />
    ),

  // The backend's setting comes first; `canCheckIn` is asked only if check-ins are allowed.
  checkin: ({ data, layout, actions, style }) =>
    data.appSettings.allow_checkins &&
    canCheckIn() && (
      <CollectPointsEntry
        layout={layout.collectPointsLayout}
        texts="checkin"
        iconName="checkin"
        defaultIcon="my-location"
        onPress={actions.checkIn}
        testID="loyalty.checkin"
        style={style.quietButton}
      />
    ),

  // Left out when `hasInstagramPostingScreen` is set. The points go into the card's description
  // only, and missing points become 0 so that the text still has a number.
  instagramPosting: ({ data, layout, switches, style }) =>
    switches.instagramPostingEnabled &&
    !data.hasInstagramPostingScreen && (
      <CollectPointsEntry
        layout={layout.collectPointsLayout}
        texts="instagram"
        count={data.instagramExtensionSettings.points ?? 0}
        iconName="instagram"
        defaultIcon="instagram"
        onPress={openInstagram}
        testID="loyalty.instagram"
        style={style.quietButton}
      />
    ),

  // Opens the modal that the dashboard screen holds, instead of leading to another screen.
  friendInvite: ({ layout, switches, openFriendInvite, style }) =>
    switches.friendInvitesEnabled && (
      <CollectPointsEntry
        layout={layout.collectPointsLayout}
        texts="friendInvite"
        iconName="friend_invite"
        defaultIcon="add-friend"
        onPress={openFriendInvite}
        testID="loyalty.friendInvite"
        style={style.quietButton}
      />
    ),

  // The list may be one string or an array: 'a' becomes ['a'], ['a', 'b'] stays as it is, and a
  // missing list becomes [undefined], which hides the entry. `webViewProps` comes from the entry's
  // own properties in the order, so these must be an object.
  qrCodeLinkScan: ({ switches, actions, style }, { webViewProps }) =>
    switches.qrCodeLinkScanEnabled &&
    [switches.qrCodeLinkWhiteList].flat().some(isNonEmptyString) && (
      <CollectPointsEntry
        texts="qrCodeLinkScan"
        iconName="invoice_rksv_scan"
        defaultIcon="take-a-photo"
        onPress={() => actions.scanLink(webViewProps)}
        testID="loyalty.linkScan"
        style={style.quietButton}
      />
    ),

  // Shown to managers only. It doesn't look at the layout, so it stays a button even among cards.
  digitalWalletScan: ({ data, switches, actions, style }) =>
    switches.digitalWalletEnabled &&
    data.isManager && (
      <CollectPointsEntry
        texts="digitalWalletScan"
        iconName="coupon_scan"
        defaultIcon="take-a-photo"
        onPress={actions.openDigitalWallet}
        testID="loyalty.digitalWallet"
        style={style.quietButton}
      />
    ),

  // `showLoyaltyCard` is both the condition and the handler: `useCustomerCard` leaves it undefined
  // when no card can be shown. Button and card share one text, hence the two overrides.
  loyaltyCard: ({ layout, showLoyaltyCard, style }) =>
    showLoyaltyCard && (
      <CollectPointsEntry
        layout={layout.collectPointsLayout}
        texts="loyaltyCard"
        buttonText="showLoyaltyCardButtonText"
        action="showLoyaltyCardButtonText"
        iconName="show_loyalty_card"
        defaultIcon="loyalty-card"
        onPress={showLoyaltyCard}
        testID="loyalty.card"
        style={style.quietButton}
      />
    ),

  // Hidden in the card layout, unlike the digital wallet. The override is needed because this
  // text's name doesn't follow the pattern, which would give `promotionCodeButtonText`.
  promotionCodeButton: ({ data, layout, style }) =>
    data.appSettings.show_promo_codes &&
    layout.collectPointsLayout === 'button' && (
      <CollectPointsEntry
        texts="promotionCode"
        buttonText="promotionCodeText"
        iconName="promo_code_disclosure"
        defaultIcon="products"
        onPress={openPromoCodes}
        testID="loyalty.promoCodes"
        style={style.quietButton}
      />
    ),

  // Depends on the payment extension alone, with no switch and no regard to the layout.
  stripePaymentButton: ({ actions }) =>
    hasExtension('marivo.stripe') && (
      <PelnaButton viewStyle={lastButton} onPress={actions.openPointsPurchase}>
        <Text>{I18n.t(ext('loyaltyScreen.stripePaymentButtonText'))}</Text>
      </PelnaButton>
    ),
};
