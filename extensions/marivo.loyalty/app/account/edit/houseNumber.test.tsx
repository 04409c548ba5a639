/*
 * Checks that a house number from a profile form stands once, and in the right place, in the
 * street of a parcel ordered afterwards. Each case goes through `move`, which renders a form over
 * a test store, applies the edit, saves, and then redeems a reward that is shipped. The mocked
 * fetch keeps what the save sends and records the order, so the street that is compared has passed
 * through both the save and the redemption.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { middleware } from '~/extensions/marivo.auth/app/middleware';
import { memberAdmitted } from '~/extensions/marivo.auth/app/state/actions';
import type { UserRecord } from '~/extensions/marivo.auth/app/state/types';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { answer } from '~/platform/http/testing/answer';
import { ActionSheetProvider, Alert } from '~/platform/kit';
import { registerResources } from '../../registerResources';
import { useShippingRedemption } from '../../rewards/redemption/useShippingRedemption';
import { createAppStore } from '../../testing/createAppStore';
import { EditProfileScreen } from './EditProfileScreen';
import { MaterialEditProfileScreen } from './MaterialEditProfileScreen';

// Leaving the form after a save does nothing here, so no navigation is needed behind it.
jest.mock('~/extensions/trellik.navigation/app/services/leaveScreen', () => ({
  useLeaveScreen: () => () => undefined,
}));

const editable = { editable: true };
/**
 * The number is missing here on purpose: without its setting it isn't editable and goes with the
 * street. Cases that need a field of its own add NUMBER.
 */
const ADDRESS = { street: editable, city: editable, city_code: editable };
const address = { street: 'Mühlgasse', street_number: '12', city: 'Graz', city_code: '8020' };
const ANNA = { id: 'anna', email: 'a@b.c', first_name: 'Anna', last_name: 'Berger' };
const section = (...keys: string[]) => ({
  name: 'section',
  props: { children: [{ components: keys.map((key) => ({ props: { key } })) }] },
});

const navigation = { setOptions: jest.fn(), goBack: jest.fn(), dispatch: jest.fn() };
/**
 * Waits 30 ms of real time inside act, so that requests and the state updates after them are
 * through before the next step.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 30)));
const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`input.${field}`), text);

beforeEach(() => {
  registerResources();
  jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
});

/** Changes the profile, then orders a parcel; gives the street that the parcel goes to. */
async function move({
  attributes = {},
  components = [] as object[],
  Form = MaterialEditProfileScreen,
  edit,
}: {
  attributes?: object;
  components?: object[];
  Form?: typeof MaterialEditProfileScreen;
  edit: () => void;
}) {
  // Stands in for the backend's record. It lives inside `move`, so each call starts again from
  // Mühlgasse 12.
  let user = { ...ANNA, address } as UserRecord;
  let order: { street?: string } = {};
  // Three kinds of request are told apart by their URL: the order is recorded, the profile is read
  // or written, and everything else gets an empty answer.
  globalThis.fetch = jest.fn(async (url: string, { method = 'GET', body = '' } = {}) => {
    if (url.includes('/redeem/')) {
      order = JSON.parse(body);
      return answer({ success: false });
    }
    if (!url.includes('/users/profile/')) return answer({});
    // Merged at the top level: a sent address replaces the old one as a whole, as the save sends
    // all of its parts.
    if (method !== 'GET') user = { ...user, ...JSON.parse(body).data.attributes };
    return answer({ data: { type: 'marivo.auth.user-profile', id: 'anna', attributes: user } });
  }) as never;
  const store = createAppStore({
    settings: {
      auth: { attributes: { ...ADDRESS, ...attributes } },
      navigation: { screens: { materialEditProfileScreen: { components } } },
    },
    appSettings: { client: '7' },
    token: 'a',
    user,
    middleware,
  });
  // Comes before the first render, so the form opens for a member who is already admitted.
  store.dispatch(memberAdmitted());
  const wrapper = withStore(store);
  const open = (params: object) => ({ navigation, route: { key: 'r', name: 'r', params } });
  render(
    <ActionSheetProvider>
      <Form {...open({})} />
    </ActionSheetProvider>,
    { wrapper },
  );
  await settle();
  edit();
  // The two forms give their save button different test ids; the pattern finds either.
  fireEvent.press(screen.getByTestId(/^(button|profile)\.save$/));
  await settle();

  const reward = { id: '7', name: 'Buch', is_redeemable: true, shipping: true };
  // Uses the same store as the form, so the order is made from the record as the save left it.
  const { result } = renderHook(() => useShippingRedemption(reward, navigation as never), {
    wrapper,
  });
  await act(async () => result.current.redeem());
  return order.street;
}

const NUMBER = { street_number: editable };

// The edit is the same for each layout: street and number are typed separately, and the parcel
// must join them to "Sporgasse 3".
test.each([
  ['the usual form', []],
  ['a form with the address', [section('address')]],
  ['a form with the street alone', [section('street')]],
  ['a form with a number of its own', [section('street_number', 'address')]],
])('%s lets a member move to another number', async (_name, components) => {
  const edit = () => {
    type('street', 'Sporgasse');
    type('street_number', '3');
  };
  expect(await move({ attributes: NUMBER, components, edit })).toBe('Sporgasse 3');
});

test.each([
  ['the configured form', MaterialEditProfileScreen],
  ['the classic form', EditProfileScreen],
])('without a field for the number, the street of %s holds it', async (_name, Form) => {
  // Required but not editable: the check of required attributes skips the number then, so its
  // missing field can't hold up the save.
  const attributes = { street_number: { required: true } };
  const editLetter = () => {
    expect(screen.getByTestId('input.street').props.value).toBe('Mühlgasse 12');
    type('street', 'Mühlgaße 12');
  };
  expect(await move({ attributes, Form, edit: editLetter })).toBe('Mühlgaße 12');
  expect(await move({ attributes, Form, edit: () => type('street', 'Sporgasse 3') })).toBe(
    'Sporgasse 3',
  );
  // With the address untouched, the parcel still gets street and number joined from the record.
  expect(await move({ attributes, Form, edit: () => type('first_name', 'Anne') })).toBe(
    'Mühlgasse 12',
  );
});

// The record's number 12 stays as it is while the street changes. "Mühlgasse 12" already ends with
// it, so it isn't added again; in "Straße des 12. Februar" the 12 belongs to the name, so the
// number still follows.
test.each([
  ['is also typed into the street', 'Mühlgasse 12', 'Mühlgasse 12'],
  ['is part of its name, too,', 'Straße des 12. Februar', 'Straße des 12. Februar 12'],
])('a number that %s stands on the parcel once as the number', async (_how, street, line) => {
  expect(await move({ attributes: NUMBER, edit: () => type('street', street) })).toBe(line);
});
