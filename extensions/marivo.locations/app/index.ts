/*
 * Gathers what the rest of the app can take from this extension: components, screens, actions,
 * selectors, the reducer and the mount hook, along with its German and English texts.
 */
import { de } from './translations/de';
import { en } from './translations/en';

export { LocationPicker } from './components/LocationPicker';
export { LocationPickerModal } from './components/LocationPickerModal';
export { MapNavigationBarItem } from './components/map/MapNavigationBarItem';
export { PlaceIconView } from './components/PlaceIconView';
export { appDidMount } from './lifecycle';
export * as screens from './screens';
export { fetchOverviewData, fetchPlaces } from './state/actions';
export { reducer } from './state/reducer';
export { getFetchedPlaces, getPlacesOverview } from './state/selectors';

export const trellik = { i18n: { translations: { de, en } } };
