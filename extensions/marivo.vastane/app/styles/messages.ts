/*
 * Builds the style entries for code and receipt scanning, the message inbox with its push dialog,
 * and the rating forms. getMessagesStyles hands the same values to three builders and spreads
 * their entries into one object. The keys carry the extension's name, so the two QRCodeScanner
 * entries, one for camera and one for invoice, stay apart and neither replaces the other. Pieces
 * that several entries need are built once as constants and then reused or spread.
 */
import { face, faded, HAIRLINE, lineHeight } from '~/extensions/marivo.core-ui/app/styles/helpers';
import type { Style } from '~/platform/kit';
import type { SheetValues } from './values';

/** Receipts, messages and ratings. */
export const getMessagesStyles = (values: SheetValues): Style => ({
  ...getReceipts(values),
  ...getInbox(values),
  ...getRatings(values),
});

/**
 * Pinned to all four edges, the view takes its size from its parent and needs no width or height.
 * It also leaves the layout flow, so siblings are placed as if it were not there. Both camera
 * views use this one object.
 */
const fillParent = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 };

/**
 * The message field is 60 high including its vertical padding of 8 twice, which leaves roughly 44
 * for text; textAlignVertical makes Android start the text at the top instead of the middle. In
 * the invoice scanner, the deactivated fallback text takes the background colour, so it disappears
 * against a ground of that colour, and the activated one takes the normal text colour.
 */
const getReceipts = ({ text, backgroundColor, button, windowWidth }: SheetValues): Style => ({
  'marivo.camera.QRCodeScanner': {
    cameraContainer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    cameraFocusFrame: { width: 200, height: 200, resizeMode: 'contain' },
    cameraView: fillParent,
    overlay: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      padding: 16,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0,0,0,0.4)',
    },
    scanScreenMessage: { fontSize: 14, color: 'white', textAlign: 'center' },
  },
  'marivo.invoice.InvoiceSubmitScreen': {
    userMessage: {
      height: 60,
      paddingHorizontal: 8,
      paddingVertical: 8,
      textAlignVertical: 'top',
      borderWidth: HAIRLINE,
      borderColor: text.color,
      placeholderTextColor: faded(text.color, 0.7),
    },
    counterButton: {
      width: 40,
      height: 40,
      borderWidth: 2,
      borderColor: button.backgroundColor,
      borderRadius: 6,
      alignItems: 'center',
      justifyContent: 'center',
    },
  },
  'marivo.invoice.QRCodeScanner': {
    instructionImage: {
      width: 25,
      height: 25,
      flexShrink: 1,
      resizeMode: 'contain',
      marginRight: 25,
      tintColor: text.color,
    },
    rksvFallbackTextColorActivated: text.color,
    rksvFallbackTextColorDeactivated: backgroundColor,
  },
  'marivo.invoice.ScanInvoiceScreen': {
    cameraView: fillParent,
  },
  'marivo.invoice.ReceiptDetailsScreen': {
    webViewStyle: { width: windowWidth, flex: 1, resizeMode: 'cover', backgroundColor },
  },
});

function getInbox({ text, title, backgroundColor, featuredColor }: SheetValues): Style {
  // Shared by the detail screen and the list item. The list item spreads it and adds the swipe
  // button, but the spread is shallow, so both still hold the same title object.
  const message = { featuredColor, title: { paddingTop: 5, lineHeight: lineHeight(title) } };
  // The dialog title sets 26 and 30 after the two spreads, so these fixed sizes win over those of
  // the base text and stay put when the app's font size changes. The list text has no such
  // override and follows the base size.
  return {
    'marivo.messaging-center.PushNotificationDialog': {
      container: { backgroundColor, alignItems: 'center', paddingHorizontal: 15 },
      mainContentWrapper: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
      icon: { width: 70, height: 100, tintColor: text.color, margin: 0, padding: 0 },
      title: {
        ...text,
        ...face(text, '700'),
        fontSize: 26,
        lineHeight: 30,
        textAlign: 'center',
        paddingHorizontal: 15,
      },
      bullets: { width: '100%', maxWidth: 360 },
      bulletIcon: { height: 18, tintColor: featuredColor, margin: 0 },
      listText: { ...text, marginLeft: 7, marginVertical: 0 },
      highlightedText: { color: featuredColor, fontSize: 15 },
    },
    'marivo.messaging-center.MessageDetailScreen': message,
    'marivo.messaging-center.MessageListItem': {
      ...message,
      swipeDeleteButton: {
        width: 80,
        flex: 1,
        backgroundColor: '#E94F37',
        alignItems: 'center',
        justifyContent: 'center',
      },
      swipeButtonIconColor: '#FFFFFF',
    },
  };
}

function getRatings({ text, title, backgroundColor }: SheetValues): Style {
  // Both rating views add flexGrow 1 to this. The content then fills a taller screen, with the
  // spare height spread between the children, and content longer than the screen keeps its full
  // height.
  const mainContent = {
    flexDirection: 'column',
    justifyContent: 'space-between',
    backgroundColor,
  };
  const ratingsText = { textAlign: 'center', padding: 5, lineHeight: lineHeight(text) };
  // The inline view uses this object as it is, while the referral view spreads it to add a top
  // padding of 60. Adding that padding here would move the inline title as well.
  const ratingsTitle = { textAlign: 'center', lineHeight: lineHeight(title) };
  // The two feedback boxes have different shapes. The picker's is a flat style, whereas the inline
  // view's holds the look under style and keeps underlineColorAndroid, selectionColor and
  // placeholderTextColor beside it, because React Native's TextInput takes these as props and not
  // as style.
  return {
    'marivo.appstore-ratings.RatingPicker': {
      content: { justifyContent: 'center', padding: 20, paddingTop: 30, backgroundColor },
      buttons: { flexDirection: 'row', gap: 15 },
      feedback: {
        height: 100,
        marginBottom: 15,
        paddingHorizontal: 15,
        paddingVertical: 15,
        textAlignVertical: 'top',
        backgroundColor,
        color: text.color,
        borderWidth: HAIRLINE,
        borderColor: text.color,
        borderRadius: 8,
      },
    },
    'marivo.ratings.RatingInlineView': {
      mainContent: { ...mainContent, flexGrow: 1 },
      ratingsText,
      ratingsTitle,
      ratingsFeedbackBox: {
        style: {
          backgroundColor,
          borderWidth: HAIRLINE,
          borderColor: text.color,
          borderRadius: 8,
          flex: 1,
          color: text.color,
          paddingHorizontal: 15,
          paddingVertical: 15,
        },
        underlineColorAndroid: 'transparent',
        selectionColor: text.color,
        placeholderTextColor: text.color,
      },
    },
    'marivo.ratings.RatingReferralComponent': {
      mainContent: { ...mainContent, flexGrow: 1 },
      ratingsText,
      ratingsTitle: { ...ratingsTitle, paddingTop: 60 },
      button: { marginTop: 40 },
    },
  };
}
