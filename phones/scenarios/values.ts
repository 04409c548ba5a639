// @ts-nocheck
// What servers, editors and links say isn't always of the type that the natives take.
import { findRequest, logIn, openMenu, startAsGuest, startAsMember } from '../member';
import { requestOnce } from '../native/models/httpClient';

const toLink = (phone, target) =>
  `${phone.server}/l?data=${encodeURIComponent(JSON.stringify(target))}`;

/** Written as for a web page. */
const style = {
  ...{ fontSize: '20', lineHeight: '1.5', letterSpacing: '0.5px', opacity: '0.9' },
  ...{ borderWidth: '1px', borderRadius: '50%', fontWeight: 700 },
};
const text = { style, numberOfLines: '2', selectable: 'true' };
const picture = { style: { ...style, width: 80, height: 80 } };

export default {
  async 'screens open whose styles were written as for a web page'(phone) {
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
    const { url, headers } = await findRequest(phone, 'GET', '/bounties-list/');
    const address = url.replace(/^https?:\/\/[^/]+/, phone.server);
    const { content } = await requestOnce(address, 'GET', headers);
    for (const image of [[], { url: 'https://bilder.example/brot.jpg' }]) {
      const body = JSON.parse(content, (name, value) => (name === 'image' ? image : value));
      await phone.control('faults', [{ path: '*/bounties-list/', body }]);
      await phone.restart();
      await phone.press('tabBarItem.Tesmar Club');
      await phone.see('Anna Berger');
      await phone.until(() => !phone.isLoading(), 'the rewards');
    }
  },

  async 'a place that is none leaves the map empty, and texts are read'(phone) {
    const open = (marker) => ({
      open_type: 'app_screen',
      screen: 'trellik.about.MapScreen',
      props: { marker },
    });
    await startAsMember(phone);
    await phone.restart({ link: toLink(phone, open('x')) });
    await phone.see('maps');
  },
};
