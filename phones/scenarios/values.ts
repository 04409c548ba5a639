// What servers, editors and links say isn't always of the type that the natives take.
import { findRequest, logIn, openMenu, startAsGuest, startAsMember, toLink } from '../member';
import { requestOnce } from '../native/models/httpClient';
import type { Scenarios } from '../types';

/** Written as for a web page. */
const style = {
  ...{ fontSize: '20', lineHeight: '1.5', letterSpacing: '0.5px', opacity: '0.9' },
  ...{ borderWidth: '1px', borderRadius: '50%', fontWeight: 700 },
};
/**
 * Numbers and truth values come as text here, as an editor might write them.
 */
const text = { style, numberOfLines: '2', selectable: 'true' };
/**
 * Width and height stay numbers, so the picture has a size while the rest of its style is text.
 */
const picture = { style: { ...style, width: 80, height: 80 } };

export default {
  async 'screens open whose styles were written as for a web page'(phone) {
    // Two screens get these styles: this one stands before the login, the one in `navigation`
    // behind it.
    const auth = {
      custom_authentication_screen: {
        components: [
          { type: 'text', value: 'Mit der Kundenkarte', props: text },
          { type: 'image', image_url: '{F}/backstube.jpg', props: picture },
          { type: 'input', 'state-key': 'login', value: 'customer_id', placeholder: 'Nr.', style },
          { type: 'divider', text: 'oder', textStyle: style, dividerStyle: style },
          { type: 'login-component' },
        ],
      },
    };
    const navigation = {
      navigation_bar_left_component: { props: { style: { text: style } } },
      screens: {
        vitrine: {
          components: [
            { name: 'TextComponent', props: { text: 'Guten Morgen!', style: { text: style } } },
            {
              name: 'GenericProfileComponent',
              props: { withProfilePicture: true, style: { image: picture.style, name: style } },
            },
          ],
        },
      },
    };
    // Patched before the start, so the first screen is already built from these settings.
    await phone.control('settings', { patch: { extensions: { auth, navigation } } });
    await startAsGuest(phone);
    await phone.see('Mit der Kundenkarte');
    await logIn(phone);
    await phone.press('Später');
    await openMenu(phone, 'Schaufenster', 'Club', 'Vitrine');
    await phone.see('Guten Morgen!');
  },

  async 'pictures without an address leave their places empty'(phone) {
    await startAsMember(phone);
    // Takes a real answer of the server as the pattern, so that only the pictures differ from what
    // the app usually gets.
    const { url, headers } = await findRequest(phone, 'GET', '/bounties-list/');
    const address = url.replace(/^https?:\/\/[^/]+/, phone.server);
    // Sent with the app's own headers, so the server answers as it did to the member.
    const given = await requestOnce(address, 'GET', headers);
    for (const image of [[], { url: 'https://bilder.example/brot.jpg' }]) {
      // The function is called for each name at any depth, so an `image` is replaced wherever it
      // is nested.
      const body = JSON.parse(String(given.content), (name: string, value: unknown) =>
        name === 'image' ? image : value,
      );
      await phone.control('faults', [{ path: '*/bounties-list/', body }]);
      // The app starts anew in each round, so that it asks for the rewards again and gets the
      // changed list.
      await phone.restart();
      await phone.press('tabBarItem.Tesmar Club');
      await phone.see('Anna Berger');
      await phone.until(() => !phone.isLoading(), 'the rewards');
    }
  },

  async 'a refusal that comes as a list is told'(phone) {
    const body = { message: ['Du hast schon teilgenommen.', 'Bis bald!'] };
    await startAsMember(phone);
    await phone.control('faults', [{ path: '/clients/*/participate/', status: 400, body }]);
    await openMenu(phone, 'Gewinnspiel', 'reward.item.2001');
    await phone.press('contest.participate');
    await phone.answerAlert('Jetzt teilnehmen');
    // Both sentences must be told, each on its own line: "Du hast schon teilgenommen.", a line
    // break, "Bis bald!".
    await phone.until(() => phone.alert?.message === body.message.join('\n'), 'the refusal');
  },

  async 'a map that a link or a push opens reads texts, and leaves out what is no place'(phone) {
    // The props are JSON text within the target, so the screen has to parse them itself. The title
    // 7 is a number where a text is expected.
    const toTarget = (marker: unknown) => ({
      open_type: 'app_screen',
      screen: 'trellik.about.MapScreen',
      props: JSON.stringify({ marker, title: 7 }),
    });
    // Asks for the map as well as for the count, since zero pins would also be true of a screen
    // without a map.
    const seePins = (count: number) =>
      phone.until(
        () =>
          phone.views.list().some(([{ viewName }]) => viewName === 'RNMapsMapView') &&
          phone.maps.pins().length === count,
        `a map with ${count} places`,
      );
    await startAsMember(phone);
    // The marker "x" is no place, so the map opens with no pin instead of failing.
    await phone.restart({ link: toLink(phone, toTarget('x')) });
    await seePins(0);
    await phone.goBack();
    // Here the coordinates are texts. "48.2" and "16.37" can be read as numbers, so this marker
    // counts as a place and gives one pin.
    await phone.away(() =>
      phone.tapPush({ data: toTarget({ latitude: '48.2', longitude: '16.37', title: 5 }) }),
    );
    await seePins(1);
  },
} satisfies Scenarios;
