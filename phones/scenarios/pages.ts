/*
 * Opens web pages and documents inside the app and follows them through failures, restarts of the
 * web view and links that lead elsewhere. Two lists hold the evidence: the pages that were loaded
 * inside the app, and the addresses for which the member left it. Each scenario starts from a
 * logged-in member and opens its pages by the menu or by a link of the app.
 */
import { openMenu, startAsMember, toLink } from '../member';
import type { Phone, Scenarios } from '../types';

/**
 * Counts exact addresses, so a page that is loaded again raises the number from 1 to 2.
 */
const countPages = (phone: Phone, url: string) => phone.pages.filter((page) => page === url).length;

const openByLink = (phone: Phone, url: string) =>
  phone.open(toLink(phone, { open_type: 'web_view', url }));

export default {
  async 'a page in the app comes back after its end, leads to other apps, and can be tried again'(
    phone,
  ) {
    await startAsMember(phone);
    await openMenu(phone, 'Online Shop');
    await phone.until(() => phone.pages.length > 0, 'the shop');
    const pay = `${phone.server}/web/links.html`;
    await phone.webViews.follow(pay);
    await phone.until(() => countPages(phone, pay) === 1, 'the next page');
    await phone.webViews.follow('whatsapp://send?text=Kipferl');
    await phone.until(() => phone.left.includes('whatsapp://send?text=Kipferl'), 'the messenger');
    await phone.webViews.follow('intent://pay/7#Intent;scheme=bank;package=at.example.bank;end');
    await phone.until(() => phone.left.includes('bank://pay/7'), 'the bank');
    await phone.away(() => phone.webViews.end());
    // A second load of this address shows that the member returns to the last page and not to the
    // start of the shop.
    await phone.until(() => countPages(phone, pay) === 2, 'the page where the member was');

    const foreign = 'https://foreign.example/login';
    await openByLink(phone, foreign);
    await phone.until(() => phone.left.includes(foreign), "the phone's browser");
    // Checked once the browser has the address, when the app has already decided where to open it.
    if (phone.pages.includes(foreign)) throw new Error('A foreign page opens inside the app');

    // The network goes before the page is opened, so its very first load fails.
    phone.device.isOnline = false;
    const other = `${phone.server}/web/other.html`;
    await openByLink(phone, other);
    await phone.see('Erneut versuchen');
    phone.device.isOnline = true;
    await phone.press('Erneut versuchen');
    await phone.until(() => countPages(phone, other) === 1, 'the page');
    await phone.miss('Erneut versuchen');
  },

  async 'a document can be tried again, and its links lead out of the app'(phone) {
    await startAsMember(phone);
    // Without a number of times the fault stays until the empty list below takes it away, so no
    // silent second try can succeed.
    await phone.control('faults', [{ path: '/files/*', status: 500 }]);
    await openByLink(phone, `${phone.server}/files/brotkarte.pdf`);
    await phone.see('Erneut versuchen');
    await phone.control('faults', []);
    await phone.press('Erneut versuchen');
    await phone.until(() => phone.pages.some((page) => page.endsWith('.pdf')), 'the document');
    const link = 'https://www.tesmar.example/brot';
    // Plays the event of the native document view for a pressed link; the address follows the bar
    // in its message.
    await phone.happen('RNPDFPdfView', 'topChange', { message: `linkPressed|${link}` });
    await phone.until(() => phone.left.includes(link), "the phone's browser");
  },
} satisfies Scenarios;
