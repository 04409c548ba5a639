/*
 * Checks the wording of the congratulation against the real German translations, and which modals
 * follow it. The second part runs the openFollowUp thunk with a mocked dispatch and reads the
 * component names from the queued actions.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { de } from '../translations/de';
import { getCongratsTexts } from './getCongratsTexts';
import type { PointsEventResponse } from './modals';
import { openFollowUp } from './openFollowUp';

beforeAll(() => {
  I18n.store({ de });
  I18n.locale = 'de';
});

const actions = { bonus: { first: { message: 'Ein Gruß aus der Backstube' } } };

// The rows also pin down precedence. An achievement alone is enough for a congratulation, even
// with 0 points. A stamp card hides the 5 loyalty points that came with it. Shop points replace
// the usual line, and a second line follows for any loyalty points other than 0, so -3 is shown
// too.
test.each<[PointsEventResponse, string, string[]]>([
  [{}, 'Achtung', ['Für diese Aktion konnten leider keine Punkte vergeben werden']],
  [{ loyalty_points: 1 }, 'Herzlichen Glückwunsch', ['Du hast 1 Punkt erhalten']],
  [{ achievements: [1] }, 'Herzlichen Glückwunsch', ['Du hast 0 Punkte erhalten']],
  [
    { loyalty_points: 5, actions },
    'Herzlichen Glückwunsch',
    ['Du hast 5 Punkte erhalten', 'Ein Gruß aus der Backstube'],
  ],
  [
    { loyalty_points: 5, point_pool: { type: 'SC', name: '' } },
    'Erfolgreich',
    ['Der Stempelpass wurde erweitert.'],
  ],
  [{ point_pool: { type: 'GC', name: '' } }, 'Erfolgreich', ['Der Gutschein wurde eingelöst.']],
  [
    { point_pool_points: 3, point_pool: { type: 'GN', name: 'Brotpunkte' } },
    'Gratuliere',
    ['Du hast 3 Punkte bei Brotpunkte gesammelt!'],
  ],
  [
    { shop_points: 5 },
    'Herzlichen Glückwunsch',
    ['Du hast erfolgreich 5 Hauptplatz Punkte gesammelt!'],
  ],
  [
    { shop_points: 5, loyalty_points: -3 },
    'Herzlichen Glückwunsch',
    [
      'Du hast erfolgreich 5 Hauptplatz Punkte gesammelt!',
      'Zusätzlich hast du auch -3 pelnova Punkte gesammelt!',
    ],
  ],
])('the event %j reads "%s"', (response, title, lines) => {
  expect(getCongratsTexts(response, 'Hauptplatz')).toEqual({ title, lines });
});

// The last column counts calls of onCongratsDone right after the dispatch: 1 if no rating or
// Facebook offer was queued, 0 if one holds the callback as its onClose. An unknown key behaves
// like an empty one, and the receipt id adds the archive in either case.
test.each([
  ['', {}, [], 1],
  ['SOMETHING_NEW', { rksv_bon_id: 'b-77' }, ['ReceiptArchiveModal'], 1],
  ['LOCATION_RATING', { coupon: 5 }, ['RatingInlineView'], 0],
  ['FACEBOOK_POSTING', { rksv_bon_id: 'b-77' }, ['FacebookPostingModal', 'ReceiptArchiveModal'], 0],
])('after "%s" of %j come %j', (key, locationIdentifier, modals, done) => {
  const dispatch = jest.fn();
  const onCongratsDone = jest.fn();
  const event = { locationIdentifier, onCongratsDone, hasReceiptArchive: true };
  openFollowUp(key, event)(dispatch);
  expect(dispatch.mock.calls.map(([{ payload }]) => payload.componentName)).toEqual(modals);
  // The caller goes on at once, or when the offer closes.
  expect(onCongratsDone).toHaveBeenCalledTimes(done);
});
