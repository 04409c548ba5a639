/*
 * Styles the dialogs of the loyalty part: earned points, promotions, vouchers, invitations,
 * transfers and the cancelling of an account. The exported function merges the builders' results
 * into one object keyed by component name. The promotion, voucher and cancel dialogs start from
 * the shared overlay and add their own keys after it. Those three take their text colours from the
 * sheet's modal values, while the dialogs about earned points use its general background and
 * featured colours.
 */
import { Dimensions } from 'react-native';
import {
  face,
  faded,
  include,
  lineHeight,
  times,
} from '~/extensions/marivo.core-ui/app/styles/helpers';
import type { Style } from '~/platform/kit';
import type { SheetValues } from './values';

/** What opens over the loyalty screens. */
export const getLoyaltyModalStyles = (values: SheetValues): Style => ({
  ...getPointsModals(values),
  'marivo.loyalty.PromoModal': getPromoModal(values),
  'marivo.loyalty.VoucherModal': getVoucherModal(values),
  ...getMemberModals(values),
});

/**
 * Created once when the module loads, before there are any sheet values, so only includes by name
 * belong here. Anything that depends on the theme has to go into the builders.
 */
const overlay = {
  modalContainer: include('modalContainer'),
  modalInnerContainer: include('modalInnerContainer'),
};

/** What may follow when the member has earned points. */
function getPointsModals({ text, title, backgroundColor, featuredColor }: SheetValues): Style {
  // Read each time the styles are built. The sizes below are plain numbers, so they don't follow a
  // later change of the window until the styles are built again. At a height of 800 the dialogs
  // are at least 480 high and the picture is 200 square.
  const { height } = Dimensions.get('window');
  // The three dialogs share this and the headline, so their texts stay alike; a change for one of
  // them needs a copy.
  const message = { textAlign: 'center', padding: 5, lineHeight: lineHeight(text) };
  const headline = { textAlign: 'center', lineHeight: lineHeight(title) };
  // The heights are minimums, so longer texts can still stretch a dialog. ReceiptArchiveModal sets
  // none and is only as high as its content asks for.
  return {
    'marivo.loyalty.CongratsModal': {
      congratsText: message,
      congratsTitle: headline,
      container: { minHeight: 0.6 * height, backgroundColor },
      image: { height: 0.25 * height, width: 0.25 * height, color: featuredColor },
    },
    // The card around the next two brings the background; a second one shows at its corners.
    'marivo.loyalty.FacebookPostingModal': {
      facebookText: message,
      facebookTitle: headline,
      icon: { fontSize: 96, color: featuredColor },
      mainContent: {
        minHeight: 0.6 * height,
        flexDirection: 'column',
        justifyContent: 'space-between',
      },
    },
    'marivo.loyalty.ReceiptArchiveModal': {
      archiveText: message,
      archiveTitle: headline,
      mainContent: {},
    },
  };
}

/**
 * The link starts from htmlTagsA, which switches the underline off, so the decoration has to
 * follow the include. Here the link has the same colour as the text around it, and the underline
 * is what sets it apart.
 */
const getPromoModal = ({ text, modal: { textColor } }: SheetValues): Style => ({
  ...overlay,
  modalLinkText: {
    ...include('htmlTagsA'),
    color: textColor,
    textDecorationLine: 'underline',
    textDecorationColor: textColor,
  },
  modalText: { ...text, color: textColor, textAlign: 'center' },
  modalSubtitle: include('modalSubtitle'),
  modalTitle: include('modalTitle'),
  // Beside its marks, whatever stands in the middle around them.
  modalListStyle: { color: textColor, textAlign: 'left', marginBottom: -10 },
  promoCodeWrapper: { width: '100%', alignItems: 'center', marginVertical: 10 },
  barcodeText: { fontSize: 14, letterSpacing: 1.3, marginTop: 8 },
  promoTextWrapper: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: '100%',
    paddingVertical: 10,
    flex: 1,
  },
  promoCodeText: { flex: 1, color: textColor },
  // Scanners need a light margin, in dark themes too.
  qrCode: { padding: 10, backgroundColor: '#FFFFFF', borderRadius: 8 },
  dateText: { marginVertical: 12 },
  button: { marginTop: 8 },
});

/**
 * Tabular figures are all equally wide, so the clock doesn't jitter as its digits change. The two
 * buttons grow equally, and their side margins of 4 leave a gap of 8 between them. With flexGrow 0
 * the scroll view takes the height of its content and doesn't claim the free room. The barcode
 * stands on white whatever the theme, since scanners need dark bars on a light ground.
 */
const getVoucherModal = ({ modal }: SheetValues): Style => ({
  ...overlay,
  modalText: { textAlign: 'center', color: modal.textColor },
  modalTitle: { textAlign: 'center', color: modal.highlightColor },
  modalTextCountDown: { color: modal.highlightColor, fontSize: 20 },
  clock: { fontSize: 44, lineHeight: 54, fontVariant: ['tabular-nums'] },
  buttonStyle: { flex: 1, marginTop: 15, marginHorizontal: 4 },
  // Two buttons share the width.
  buttonText: { fontSize: 13, textAlign: 'center' },
  scrollViewStyle: { flexDirection: 'column', flexGrow: 0 },
  barcodeContainer: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    backgroundColor: 'white',
  },
  barcode: { paddingHorizontal: 20, paddingVertical: 10 },
});

function getMemberModals({ text, backgroundColor, featuredColor, modal }: SheetValues): Style {
  // Both friend dialogs start from commonFriendModals instead of the overlay, and a key set after
  // that include replaces the common one whole. In TransferPointsModal, the size and line height
  // of the title both derive from text.fontSize, by 1.5 and 1.8, so a line is 1.2 times as high as
  // the letters' size. Change the two factors together to keep that ratio.
  return {
    'marivo.loyalty.AccountCancelModal': {
      ...overlay,
      divider: { borderColor: modal.highlightColor },
      buttonContainer: { flex: 1, justifyContent: 'center' },
      buttonText: { color: modal.highlightColor, textAlign: 'center' },
      modalText: { color: modal.textColor },
    },
    'marivo.loyalty.FriendInviteModal': {
      ...include('commonFriendModals'),
      qrCodeBox: {
        imageWrapper: { marginVertical: 10 },
        image: { width: 130, height: 130, tintColor: modal.highlightColor },
        // Scanners need a light margin, in dark themes too.
        wrapper: {
          width: 130,
          height: 130,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: '#FFFFFF',
          borderRadius: 8,
        },
      },
    },
    'marivo.loyalty.FriendInviteRedeemModal': {
      ...include('commonFriendModals'),
      placeholderText: { color: faded(modal.textColor, 0.5) },
    },
    'marivo.loyalty.TransferPointsModal': {
      backgroundColor,
      container: { justifyContent: 'center', alignItems: 'center', flexGrow: 1 },
      image: { tintColor: featuredColor },
      title: {
        ...text,
        ...face(text, 'bold'),
        fontSize: times(text.fontSize, 1.5),
        lineHeight: times(text.fontSize, 1.8),
      },
    },
  };
}
