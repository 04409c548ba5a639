/*
 * Sends pictures and files from the phone to the backend and checks both what arrives and what
 * stays behind. The camera, the library and the document picker supply the content, the screens
 * submit it, and the request body is read to see that it came through whole. Several scenarios
 * finish with a logout, after which no file of the app's own may be left. Waits between presses
 * matter here, because two quick ones count as a double press.
 */
import { wait } from '../hands';
import { findRequest, logOut, openMenu, startAsMember, toLink } from '../member';
import type { Entry } from '../native/tree';
import type { Phone, Scenarios } from '../types';

/** The first bytes of a JPEG, in Base64. */
const JPEG = '/9j/';

/**
 * Judges a picture by how its Base64 text begins; the error shows 40 characters at most, not the
 * whole picture.
 */
const expectPicture = (image: unknown) => {
  if (!String(image).startsWith(JPEG)) throw new Error(`No JPEG: ${String(image).slice(0, 40)}`);
};

/** What was shared or sent may be needed for a while; the next member must not find it. */
async function leaveNothing(phone: Phone) {
  await logOut(phone);
  // What lies under /storage/, such as a download, is the member's and may stay.
  const own = [...phone.disk.files.keys()].filter((path) => !path.startsWith('/storage/'));
  if (own.length > 0) throw new Error(`${own} stays`);
}

/** Answers the question for the source of a picture: iPhones ask it themselves. */
const choose = (phone: Phone, source: string) =>
  phone.os === 'ios' ? phone.answerAlert(source) : phone.press(source);

export default {
  async 'a receipt photo is sent, shared and kept'(phone) {
    await startAsMember(phone);
    await openMenu(phone, 'Schaufenster', 'Club', 'Rechnungsarchiv', 'Neuen Beleg archivieren');
    await phone.press('receiptPhoto.take');
    await phone.press('receiptPhoto.submit');
    const { body } = await findRequest(phone, 'POST', '/receipt/archive/');
    expectPicture(JSON.parse(String(body)).image);
    // Sending alone must not leave a copy, before anything is shared.
    if (phone.disk.files.size > 0) throw new Error('The photo stays on the phone');

    if (phone.os === 'ios') {
      // Its share sheet keeps files, too, and a double press opens it once.
      const [button] = await phone.see('Teilen');
      await phone.rest();
      // The button is touched directly, twice without a wait in between, to make a real double
      // press.
      await phone.views.touch(button);
      await phone.views.touch(button);
      await phone.until(() => phone.shared.length > 0, 'the share sheet');
      // Gives a second sheet time to appear before the count is read.
      await wait(1000);
      if (phone.shared.length > 1) throw new Error('A second share sheet has opened');
      return leaveNothing(phone);
    }
    await phone.press('receipt.download');
    await phone.until(() => phone.toasts.length === 1, 'the end of the download');
    if (phone.downloads.length !== 1) throw new Error('There is no file among the downloads');
    // The press is repeated with every check, since one that is swallowed as a double press opens
    // nothing.
    await phone.until(async () => {
      await phone.press('receipt.share'); // soon after the download it counts as its double press
      return phone.shared.length > 0;
    }, 'the share sheet');
    return leaveNothing(phone);
  },

  async 'a profile photo comes from the camera or the library'(phone) {
    // The present photo has an http address, which tells it apart from a new one with its "data:"
    // address.
    const photo = { id: 1, order: 1, photo_url: 'http://bilder.example/anna.jpg' };
    await phone.control('member/anna', { photos: [photo] });
    await startAsMember(phone);
    await openMenu(phone, 'Profil');
    for (const source of ['Kamera', 'Fotomediathek']) {
      // Emptied for each source; otherwise the second round could find the first round's request
      // and pass without a new picture.
      phone.requests.length = 0;
      await phone.see('Abmelden');
      await wait(500); // soon after the form has closed it counts as a double press
      await phone.press('account.button.editProfile');
      await phone.press('Foto aufnehmen');
      await choose(phone, source);
      // Entries without a source are passed over by the optional steps, as the list holds all
      // kinds of views.
      const isChosen = ([{ props }]: Entry) => props.source?.[0]?.uri?.startsWith('data:');
      await phone.until(() => phone.views.listReachable().some(isChosen), 'the new photo');
      await phone.press('button.save');
      const { body } = await findRequest(phone, 'PATCH', '/users/profile/');
      expectPicture(JSON.parse(String(body)).data.attributes.image);
    }
  },

  async 'a form takes a file with it, byte by byte'(phone) {
    // The umlauts take two bytes each in UTF-8, so a wrong encoding or length would show in the
    // body.
    const content = '%PDF-1.4 äöü';
    phone.device.document = {
      name: 'Gutschein für März.pdf',
      mimeType: 'application/pdf',
      content,
    };
    phone.device.date = new Date();
    await startAsMember(phone);
    await openMenu(phone, 'Backschule', 'Backschule-Anmeldung', 'Neue Datei hinzufügen');
    await phone.see('Gutschein für März.pdf');
    const url = `${phone.server}/files/brotkarte.pdf`;
    // The chosen file has to outlast this clean-up, since the form is sent only afterwards.
    await phone.open(toLink(phone, { open_type: 'web_view', url })); // deletes older documents
    await phone.until(() => phone.pages.some((page) => page.endsWith('.pdf')), 'the document');
    await phone.goBack();
    await phone.press('Kurs wählen');
    await phone.press('Plunder und Kipferl');
    await phone.pickDate('Wunschtermin*');
    await phone.type('input.personen', '2');
    await phone.type('input.telefon', '0316 1234');
    await phone.press('Teilnahme');
    await phone.press('button.submit');
    const { body } = await findRequest(phone, 'POST', '/forms/');
    // The name is rewritten for the header: "für März" becomes "fuer_Maerz". Lines end in CRLF and
    // an empty one parts headers from content, as multipart bodies demand, so the check covers
    // name, type and content in one piece.
    const part = [
      'content-disposition: form-data; name="gutschein_0"; filename="Gutschein_fuer_Maerz.pdf"',
      'content-type: application/pdf',
      '',
      content,
    ].join('\r\n');
    if (!String(body).includes(part)) throw new Error(`No such file in ${body}`);
    await phone.answerAlert('OK');
    return leaveNothing(phone);
  },
} satisfies Scenarios;

export const android = {
  async 'a picture that Android has lost with the app has to be chosen again'(phone) {
    await startAsMember(phone);
    // Set before the restart, because the app can learn of the lost picture only as it starts.
    phone.device.hasLostPicture = true;
    await phone.restart();
    await phone.until(
      () => phone.toasts.some((text) => text.includes('noch einmal')),
      'the notice',
    );
    if (phone.disk.files.size > 0) throw new Error('The picture stays on the phone');
  },
} satisfies Scenarios;
