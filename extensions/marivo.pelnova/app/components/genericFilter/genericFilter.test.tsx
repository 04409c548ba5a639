/*
 * Checks the filters from their definitions up to the reports that a rendered panel sends. The
 * first tests call the pure functions for initial values, default queries and the reading of JSON
 * text. The later ones render the panel through one helper, with a real store and fake timers, and
 * compare the full list of reported texts, so a report too many fails as well as one missing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { ext as auth } from '~/extensions/marivo.auth/app/const';
import { reducer as authReducer } from '~/extensions/marivo.auth/app/state/reducer';
import { ext as cms } from '~/extensions/marivo.cms/app/const';
import { CMS_MODELS_SCHEMA } from '~/extensions/marivo.cms/app/schemas';
import { fetchCmsModel } from '~/extensions/marivo.cms/app/state/actions';
import { reducer as cmsReducer } from '~/extensions/marivo.cms/app/state/reducer';
import { getCmsModel } from '~/extensions/marivo.cms/app/state/selectors';
import { ext as loyalty } from '~/extensions/marivo.loyalty/app/const';
import { reducer as loyaltyReducer } from '~/extensions/marivo.loyalty/app/state/reducer';
import { registerPointsAccount } from '~/extensions/marivo.loyalty/app/state/registerPointsAccount';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { loaded, withResources } from '~/platform/resource-store';
import { GenericFilter } from '../GenericFilter';
import { setFilterModels } from './filterModels';
import { generateFilterQuery, getInitialValues } from './filterValues';
import { readFilterDefinition } from './readFilterDefinition';
import type { FilterDefinition } from './types';

const options = [
  { value: 'graz', name: 'Graz' },
  { value: 'linz', name: 'Linz' },
];
const user = { custom_fields: [{ key: 'city', value: 'linz' }] } as never;
const shopCustomerRelationships = [{ shop_name: 'Hauptplatz', points: 12 }];

// The member's city is "linz" and the points are the number 12. That number becomes the text "12"
// in a text filter, while "linz" is no boolean and no range, so those filters start empty. A
// literal default of a multi-select must be whole options: the bare "graz" is dropped, even from a
// list that also holds a proper option.
test.each<[Partial<FilterDefinition>, unknown]>([
  [{ type: 'text', default: 'custom_user_field.city' }, 'linz'],
  [{ type: 'text', default: 'custom_user_field.street' }, ''],
  [{ type: 'text', default: 'subclient_relationship.shop_name' }, 'Hauptplatz'],
  [{ type: 'text', default: 'subclient_relationship.points' }, '12'],
  [{ type: 'text', default: 'St. Pölten' }, 'St. Pölten'],
  [{ type: 'multi-select', options, default: 'custom_user_field.city' }, [options[1]]],
  [{ type: 'multi-select', options, default: 'graz' }, []],
  [{ type: 'multi-select', options, default: ['graz', options[1]] }, [options[1]]],
  [{ type: 'range' }, { min: '', max: '' }],
  [
    { type: 'range', default: 'custom_user_field.city' },
    { min: '', max: '' },
  ],
  [
    { type: 'range', default: { min: 0, max: 50 } },
    { min: '0', max: '50' },
  ],
  [{ type: 'boolean', default: 'custom_user_field.city' }, false],
  [{ type: 'boolean', default: true, visible: false }, true],
])('%j starts with %j', (filter, value) => {
  // Every case gets the same attribute, so the expected record has the single key "a".
  const definitions = [{ attribute: 'a', ...filter } as FilterDefinition];
  expect(getInitialValues(definitions, { user, shopCustomerRelationships })).toEqual({ a: value });
});

test('gives the query of the defaults that need no member', () => {
  const filters = [
    { attribute: 'city', type: 'multi-select', options, default: 'graz' },
    { attribute: 'street', type: 'text', default: 'custom_user_field.street' },
    { attribute: 'shop', type: 'text', default: 'subclient_relationship.shop_name' },
    { attribute: 'points', type: 'range', default: { min: '1', max: '' } },
    { attribute: 'price', type: 'range', default: { min: '', max: '' } },
    { attribute: 'other', type: 'select', default: 'x' },
  ] as FilterDefinition[];
  // Three filters are absent: the street refers to a custom field of the member, the price has two
  // empty ends, and "select" is not a known type.
  expect(JSON.parse(generateFilterQuery(filters))).toEqual({
    city: ['graz'],
    shop: 'subclient_relationship.shop_name',
    points: ['1', ''],
  });
  // Without definitions the text is still valid JSON, an empty object.
  expect(generateFilterQuery()).toBe('{}');
});

test.each([
  ['{"filters": [', 0],
  ['{"filters": null, "settings": null}', 0],
  ['{"filters": [{"attribute": "name"}, null]}', 1],
])('the filter definition %s gives %d filters, the same ones each time', (definition, count) => {
  // Text that can't be parsed is logged before the empty result is returned; the mock keeps that
  // out of the test output.
  jest.spyOn(console, 'debug').mockImplementation();
  const { filters, filterSettings } = readFilterDefinition(definition);
  expect([filters.length, filterSettings]).toEqual([count, {}]);
  // toBe compares identity. The reader keeps its result per text, so the second call must return
  // the very same array and not an equal one.
  expect(readFilterDefinition(definition).filters).toBe(filters);
});

const reducer = combineReducers({
  [auth()]: authReducer,
  [loyalty()]: loyaltyReducer,
  [cms()]: cmsReducer,
});

registerPointsAccount();
// The registry starts as an empty object, so its functions must be there before a filter that
// needs a CMS model is rendered.
setFilterModels({ fetchCmsModel, getCmsModel });

function show(props: Partial<React.ComponentProps<typeof GenericFilter>>) {
  const store = createStore(withResources(reducer as never));
  // Kept before the replacement below, which would otherwise call itself without end.
  const plainDispatch = store.dispatch;
  // Thunks are swallowed and answered with a resolved promise, so a fetch started by the panel
  // does nothing. Plain actions still reach the reducers, which lets a test put a loaded model
  // into the store by hand.
  store.dispatch = ((action: unknown) =>
    typeof action === 'function' ? Promise.resolve() : plainDispatch(action as never)) as never;
  const onFilterChange = jest.fn();
  // The props come last, so a test can replace the empty filter list.
  render(<GenericFilter filters={[]} onFilterChange={onFilterChange} {...props} />, {
    wrapper: withStore(store),
  });
  // The reports are read at the time of the call, so a test can ask again after each step.
  return { store, reports: () => onFilterChange.mock.calls.map(([text]) => text) };
}

// The fake clock must be in place before the panel sets its timer, or advancing the time would
// have no effect on it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('reports at first, and then once the member has paused for a second', () => {
  const { reports } = show({
    filters: [
      { attribute: 'city', type: 'multi-select', options },
      { attribute: 'points', type: 'range' },
    ],
  });
  // Graz is chosen, then Linz, and the second press on Graz takes it back, which leaves "linz"
  // alone.
  fireEvent.press(screen.getByText('Graz'));
  fireEvent.press(screen.getByText('Linz'));
  fireEvent.press(screen.getByText('Graz'));
  act(() => jest.advanceTimersByTime(900));
  // Both ends of the range are empty at first, so the query finds several inputs; the first one is
  // the minimum. This change comes 900 ms into the pause and starts it again.
  fireEvent.changeText(screen.getAllByDisplayValue('')[0], '5');
  act(() => jest.advanceTimersByTime(900));
  // 1800 ms have passed since the presses but only 900 since the last change, so there is just the
  // report from the start.
  expect(reports()).toEqual(['{}']);
  // These 100 ms complete the full second after the last change. All changes arrive in one report,
  // and the empty maximum is left out.
  act(() => jest.advanceTimersByTime(100));
  expect(reports()).toEqual(['{}', '{"city":["linz"],"points":{"min":"5"}}']);
});

test('a choice may stand for "no"', () => {
  const choices = [
    { value: true, name: 'Ja' },
    { value: false, name: 'Nein' },
  ] as never;
  // A radio filter is unset only when its value is the empty text. The chosen false must therefore
  // appear in the report, where a "boolean" filter would drop it.
  const { reports } = show({ filters: [{ attribute: 'vegan', type: 'radio', options: choices }] });
  fireEvent.press(screen.getByText('Nein'));
  act(() => jest.advanceTimersByTime(1000));
  expect(reports()).toEqual(['{}', '{"vegan":false}']);
});

test('takes the options and the label of a CMS field, and leaves the settings as they were', () => {
  // Frozen, so that an attempt to write the options or the label into the given definition would
  // throw in strict mode.
  const filters: FilterDefinition[] = [
    Object.freeze<FilterDefinition>({ attribute: 'any.shops.city', type: 'multi-select' }),
  ];
  const { store, reports } = show({ filters, autoChangeTrigger: false });
  const fields = [{ key: 'city', name: 'Stadt', type: 'select', options }];
  const attributes = { key: 'shops', definition: { fields } };
  // The model arrives after the first render. Its key "shops" is the middle part of the attribute,
  // and its field "city" the last. act lets the panel render again before the label is looked up.
  act(() => {
    const data = { type: CMS_MODELS_SCHEMA, id: '1', attributes };
    const params = { cmsModelKey: 'shops' };
    store.dispatch(loaded({ data }, CMS_MODELS_SCHEMA, '', { params }) as never);
  });
  expect(screen.getByText('Stadt')).toBeTruthy();
  fireEvent.press(screen.getByText('Linz'));
  act(() => jest.advanceTimersByTime(1000));
  // With autoChangeTrigger off no timer is set, so even a full second after the press brings no
  // new report.
  expect(reports()).toEqual(['{}']);
  fireEvent.press(screen.getByText(/confirmFilterButtonText/));
  fireEvent.press(screen.getByText(/resetFilterText/));
  // Both buttons report at once, without the pause: first the choice, then the initial values,
  // which are empty here.
  expect(reports()).toEqual(['{}', '{"any.shops.city":["linz"]}', '{}']);
});
