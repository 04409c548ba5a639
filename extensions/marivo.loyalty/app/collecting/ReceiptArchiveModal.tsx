/*
 * Offers the member a way to the invoice scan screen, opened in its archive mode, or to leave
 * without it. Both buttons go through close, so the caller hears of the end whichever one is
 * pressed.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { Button, connectStyle, type Style, Text, Title, View } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  closeModal?: () => void;
  onClose?: () => void;
  style: Style;
}

function ReceiptArchiveModalView({ closeModal, onClose, style }: Props) {
  // Both callbacks are optional. openFollowUp, for one, queues this modal without onClose, because
  // the caller's own continuation is tied to the rating or Facebook offer or has already run.
  const close = () => {
    closeModal?.();
    onClose?.();
  };
  const openArchive = () => {
    // Comes first, so closeModal and onClose have been called before the scan screen is put on the
    // stack.
    close();
    const params = { isReceiptArchive: true, isOpenInNavStack: true };
    NavigationStacks.openStack(NAV_APP_SCREENS_STACK, params, 'marivo.invoice.ScanInvoiceScreen');
  };
  return (
    <View styleName="lg-gutter" style={style.mainContent}>
      <Title style={style.archiveTitle}>{I18n.t(ext('receiptArchiveModalTitle'))}</Title>
      <Text style={style.archiveText}>{I18n.t(ext('receiptArchiveModalMessage'))}</Text>
      <View styleName="lg-gutter-top">
        <PelnaButton onPress={openArchive} testID="receiptArchive.open">
          <Text>{I18n.t(ext('scanReceiptButtonText'))}</Text>
        </PelnaButton>
        <Button styleName="clear" onPress={close}>
          <Text>{I18n.t(ext('dontArchiveReceiptButtonText'))}</Text>
        </Button>
      </View>
    </View>
  );
}

/** Offers to keep a photo of the receipt that has just brought points. */
export const ReceiptArchiveModal = connectStyle(ext('ReceiptArchiveModal'))(
  ReceiptArchiveModalView,
);
