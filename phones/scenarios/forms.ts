/*
 * Chooses a file for a form in two runs of the app and checks that only the second file is left on
 * the disk.
 */
import { openMenu, startAsMember } from '../member';
import type { Phone, Scenarios } from '../types';

async function chooseFile(phone: Phone, name: string) {
  phone.device.document = { name, mimeType: 'application/pdf', content: name };
  await openMenu(phone, 'Backschule', 'Backschule-Anmeldung', 'Neue Datei hinzufügen');
  await phone.see(name);
}

export default {
  async 'a file that was chosen for a form goes with the first one of the next run'(phone) {
    await startAsMember(phone);
    await chooseFile(phone, 'Gutschein.pdf');
    await phone.restart();
    await chooseFile(phone, 'Ausweis.pdf');
    // Files under /storage/ do not count as the app's own.
    const own = [...phone.disk.files].filter(([path]) => !path.startsWith('/storage/'));
    const contents = own.map(([, content]) => String(content)).join();
    // Had both files stayed, the joined text would name Gutschein.pdf, too.
    if (contents !== 'Ausweis.pdf') throw new Error(`The app keeps ${contents}`);
  },
} satisfies Scenarios;
