/*
 * Drives a phone through the receipt screens and checks after each step back that a camera is
 * running for the screen in front. The member's choice of screen depends on the loyalty settings:
 * with the scanner enabled, receipts open on a scanner that leads on to the photo; without it they
 * open on the photo at once. The first half goes forward and back through scanner, photo and
 * preview, the second lays another scanner over the photo by a push and takes it away again.
 */
import { findRequest, openMenu, startAsMember } from '../member';
import type { Phone, Scenarios } from '../types';

const FISCAL_CODE =
  '_R1-AT1_K201_1001_2024-05-02T08:15:00_4,20_0,00_0,00_0,00_0,00_Zm9v_1a2b_YmFy_c2ln';

/** The screen of receipts shows a camera at once, without cards to choose from. */
const openCamera = (phone: Phone, { scan }: { scan: boolean }) =>
  phone.control('settings', {
    patch: {
      extensions: {
        loyalty: { rksv: { enabled: scan } },
        receipt: { choose_invoice_from_library: false },
      },
    },
  });
const openReceipts = (phone: Phone) =>
  openMenu(phone, 'Schaufenster', 'Club', 'Rechnung einreichen');

export default {
  async 'each screen that comes back has its camera again, and none behind another'(phone) {
    await openCamera(phone, { scan: true });
    await startAsMember(phone);
    await openReceipts(phone);
    await phone.press('receiptScanner.noCode');
    await phone.answerAlert('Jetzt Foto machen');
    await phone.press('Überspringen');
    await phone.press('receiptPhoto.take');
    await phone.see('receiptPhoto.submit');
    // The preview needs no camera, so the one below it has to stop; otherwise the later wait for a
    // running camera would prove nothing.
    await phone.until(() => !phone.camera.isOn(), 'the end of the camera below the photo');
    await phone.goBack();
    await phone.miss('receiptPhoto.submit');
    await phone.until(() => phone.camera.findRunning(), 'the camera for another photo');
    await phone.goBack();
    await phone.miss('receiptPhoto.take');
    // Only a scanner that is alive again after two steps back can read this code.
    await phone.scan(FISCAL_CODE, 'null');
    await phone.see('Herzlichen Glückwunsch');

    // Another scanner opens above the photo, and its screen stays behind with all that it knows.
    await openCamera(phone, { scan: false });
    await phone.restart();
    await openReceipts(phone);
    // With the scanner disabled the photo comes first, without the steps through "noCode" that the
    // first half needs.
    await phone.see('receiptPhoto.take');
    const data = {
      open_type: 'app_screen',
      screen: 'marivo.invoice.RksvScanScreen',
      props: '{"couponEnabled":true}',
    };
    await phone.away(() => phone.tapPush({ data }));
    await phone.see('Bitte den QR Code auf dem Beleg mit der Kamera scannen');
    await phone.goBack();
    await phone.miss('Bitte den QR Code auf dem Beleg mit der Kamera scannen');
    await phone.until(() => phone.camera.findRunning(), 'the camera for a photo');
    await phone.press('receiptPhoto.take');
    await phone.press('receiptPhoto.submit');
    await findRequest(phone, 'POST', '/receipt/upload/');
  },
} satisfies Scenarios;
