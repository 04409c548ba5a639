/**
 * Holds three larger changes to the demo, which profiles.ts uses for custom-login, grouped-signup
 * and material-account. customLogin is the content of the auth group alone and is wrapped there,
 * while the other two name their groups themselves. Names tie the parts together:
 * USER_DOES_NOT_EXIST points to 'neu', a key of custom_authentication_screens, and the
 * componentKey 'zugang' of a sign-up step reappears as a component key on groupedRegisterScreen.
 * Both ends of such a pair have to change together. Under merge, a list given here replaces the
 * demo's list whole, while a record keeps the keys it does not mention.
 */
const headline = {
  styleName: 'h-center md-gutter-horizontal',
  style: { fontSize: 20, lineHeight: 26, fontWeight: '700' },
};
/**
 * Style for the picture on the neu screen: a square of 240 with a margin of 16 above and below, so
 * it takes up 272 in height. It is passed under props.style, whereas headline stands for the whole
 * props, since it already holds styleName and style. Both headings, on the login and on the neu
 * screen, refer to the same headline object, so a change to its size or weight shows on both.
 */
const card = { width: 240, height: 240, marginVertical: 16 };

/** A login that the server draws. */
export const customLogin = {
  choose_language_before_signup: true,
  custom_authentication_screen: {
    render_intro: true,
    screens: { USER_DOES_NOT_EXIST: 'neu' },
    alerts: {
      CUSTOMER_LOGIN_INVALID: {
        actions: [{ text: 'Hilfe', url: '{W}/links.html' }, { text: 'OK' }],
      },
    },
    components: [
      // Nothing that the app knows: it leaves that out.
      { type: 'constructor' },
      { type: 'gutter', height: 20 },
      { type: 'text', value: 'Anmelden mit der Kundenkarte', props: headline },
      { type: 'gutter', height: 16 },
      { type: 'divider' },
      {
        type: 'input',
        'state-key': 'login',
        value: 'customer_id',
        placeholder: 'Kundennummer',
        'keyboard-type': 'numeric',
      },
      { type: 'divider' },
      { type: 'date-picker', 'state-key': 'login', value: 'birthday', placeholder: 'Geburtstag' },
      { type: 'divider' },
      { type: 'gutter', height: 16 },
      { type: 'button', action: 'login', text: 'Anmelden', require_tos: true },
      { type: 'divider', text: 'oder' },
      { type: 'login-component' },
      { type: 'email-register-button' },
      { type: 'language-picker' },
      { type: 'license' },
    ],
  },
  custom_authentication_screens: {
    neu: {
      render_intro: false,
      components: [
        { type: 'image', image_url: '{F}/onboarding/willkommen.png', props: { style: card } },
        { type: 'text', value: 'Karte noch nicht registriert', props: headline },
        { type: 'gutter', height: 8 },
        {
          type: 'text',
          value: 'Leg dir jetzt ein Konto an, dann sammelst du ab dem nächsten Einkauf Punkte.',
          props: { styleName: 'h-center md-gutter-horizontal' },
        },
        { type: 'gutter', height: 24 },
        { type: 'button', action: 'login-finish', text: 'Registrieren' },
        { type: 'gutter', height: 12 },
        { type: 'button', action: 'login-reset', text: 'Andere Karte' },
      ],
    },
  },
};

/** Sign-up in grouped steps. */
export const groupedSignup = {
  auth: {
    register_screen_name: 'GroupedRegisterScreen',
    tos_checkboxes: [
      { description: '<p>Ich nehme die <a href="{W}/agb.html">Teilnahmebedingungen</a> an.</p>' },
      {
        description:
          '<p>Ich habe die <a href="{W}/datenschutz.html">Datenschutzerklärung</a> gelesen.</p>',
      },
    ],
    attributes: {
      street: {
        required_conditions: [{ key: 'custom_user_field.newsletter', allowed_values: [true] }],
      },
    },
    signup_steps: [
      {
        groups: [
          {
            title: 'Zugang',
            componentKey: 'zugang',
            attributes: [{ key: 'email' }, { key: 'password' }, { key: 'passwordRepeat' }],
          },
        ],
      },
      {
        groups: [
          {
            title: 'Über dich',
            attributes: [
              { key: 'name' },
              { key: 'gender' },
              { key: 'birthday' },
              { key: 'street' },
              { key: 'lieblingsbrot', type: 'custom_user_field' },
            ],
          },
        ],
      },
      {
        groups: [
          {
            title: 'Zum Schluss',
            attributes: [{ key: 'friend_invite' }, { key: 'terms_and_privacy' }],
          },
        ],
      },
    ],
  },
  navigation: {
    screens: {
      groupedRegisterScreen: {
        props: { showFieldRequiredMark: true },
        components: [
          {
            key: 'zugang',
            props: {
              children: [
                { layout: 'column', components: [{ props: { key: 'email' } }] },
                {
                  layout: 'row',
                  components: [
                    { props: { key: 'password', label: 'Passwort' } },
                    { props: { key: 'passwordRepeat' } },
                  ],
                },
              ],
            },
          },
        ],
      },
    },
  },
};

/** The configured account and its edit form. */
export const materialAccount = {
  loyalty: { account_edit_screen_name: 'MaterialEditProfileScreen' },
  navigation: {
    screens: {
      materialEditProfileScreen: {
        props: { autoNavigateBack: true },
        components: [
          {
            name: 'section',
            props: {
              title: 'Deine Daten',
              children: [
                {
                  layout: 'row',
                  components: [{ props: { key: 'first_name' } }, { props: { key: 'last_name' } }],
                },
                {
                  components: [
                    { props: { key: 'birthday' } },
                    { props: { key: 'address' } },
                    { props: { key: 'newsletter', type: 'custom_user_field' } },
                    { name: 'PushNotificationsSwitch', props: {} },
                    {
                      props: { key: 'state' },
                      requirements: [{ key: 'user.address.country', allowed_values: ['AT'] }],
                    },
                  ],
                },
              ],
            },
          },
        ],
      },
      materialAccountScreen: {
        components: [
          {
            name: 'FieldsComponent',
            props: {
              fields: [
                { format: '{user.first_name} {user.last_name}', label: 'Name' },
                { format: '{user.birthday}' },
                { format: '{custom_user_field.lieblingsbrot}' },
                {
                  format: '{country.name}',
                  requirements: [{ key: 'custom_user_field.newsletter', allowed_values: [true] }],
                },
              ],
            },
          },
        ],
      },
    },
  },
};
