/*
 * Builds the styles of the shop picker, the shop lists and maps and the shop details from one set
 * of sheet values. The exported function merges what the private builders return into one object
 * keyed by component name, so a later builder would win if two returned the same key. Two places
 * ask isLight how to colour themselves: the search on the list looks at paperColor, the link in
 * the details at backgroundColor.
 */
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import { faded, include, lineHeight } from '~/extensions/marivo.core-ui/app/styles/helpers';
import { isLight, type Style } from '~/platform/kit';
import { navigationBarItem } from './loyaltyDashboard';
import type { SheetValues } from './values';

/** The directory of the client's shops. */
export const getLocationsStyles = (values: SheetValues): Style => ({
  'marivo.locations.LocationPickerModal': getLocationPicker(values),
  ...getPlacesLists(values),
  ...getPlaceDetails(values),
  'marivo.locations.MapNavigationBarItem': navigationBarItem(values),
});

function getLocationPicker({ text, navBar, mediumGutter }: SheetValues): Style {
  // Shared by the chosen value and the placeholder, so the two differ in colour alone.
  const value = { fontSize: text.fontSize, ...getFontStyles(text.fontFamily) };
  // The margins follow the spread of navBar.text, or its own margins would win. In the header,
  // left and centre don't flex, which leaves the remaining width to the right component.
  return {
    navBarText: { ...navBar.text, marginTop: 0, marginBottom: 0 },
    modalHeader: {
      centerComponent: { flex: 0 },
      leftComponent: { flex: 0 },
      rightComponent: { flex: 1 },
    },
    badge: include('badgeStyle'),
    container: { padding: mediumGutter },
    valueText: { ...value, color: text.color },
    placeholderText: { ...value, color: faded(text.color, 0.5) },
  };
}

/** The search card is white, as the map under it; on the list of a dark theme it would dazzle. */
const getListSearch = ({ text, paperColor, lineColor }: SheetValues): Style =>
  isLight(paperColor) === false
    ? {
        searchBarContainer: {
          ...include('searchBarContainer'),
          backgroundColor: paperColor,
          borderColor: lineColor,
        },
        searchBarTextInput: {
          ...include('searchBarTextInput'),
          color: text.color,
          placeholderTextColor: faded(text.color, 0.5),
        },
      }
    : {};

function getPlacesLists(values: SheetValues): Style {
  const { backgroundColor, featuredColor } = values;
  // One object serves both kinds of list, so a change to it shows in both. The badge follows the
  // spread and replaces one that the common styles may bring.
  const list = { ...include('commonPlacesListStyles'), badge: include('badgeStyle') };
  // MapList uses these as they are. MaterialPlacesListScreen spreads getListSearch after them, and
  // that merge is shallow: the container and text input it returns replace these two whole, which
  // is why it includes the same base styles again. It returns them only when isLight gives exactly
  // false, and the button stays as it is here in either case.
  const map = {
    searchBarContainer: include('searchBarContainer'),
    searchBarTextInput: include('searchBarTextInput'),
    searchBarButton: include('searchBarButton'),
  };
  const clusterMap = { featuredColor, backgroundColor };
  return {
    'marivo.locations.PlacesList': list,
    'marivo.locations.PlacesListWithIcons': list,
    'marivo.locations.PlaceIconView': {
      title: { columnGap: 8 },
      // Browsers would keep a long word whole.
      name: { flex: 1, minWidth: 0 },
      figureRow: { flexDirection: 'row', alignItems: 'baseline', columnGap: 6 },
      figure: { flexShrink: 0, fontWeight: 'bold' },
      // Two figures, one above the other, end at the same place.
      alignedFigure: { minWidth: 24, textAlign: 'right' },
      figureText: { flex: 1, minWidth: 0 },
    },
    'marivo.locations.MapList': map,
    'marivo.locations.MaterialPlacesListScreen': {
      ...map,
      ...getListSearch(values),
      refreshControl: include('refreshControl'),
    },
    'marivo.locations.MaterialPlaceDetailsView': getPlaceSheet(values),
    'marivo.locations.ClusterMapView': clusterMap,
    'marivo.locations.ServersideClusteredMapView': clusterMap,
  };
}

/** The sheet's accent stays the same in every theme. */
const SHEET_ACCENT = '#F16426';

/**
 * The layer fills its parent and flex-end drops the sheet to the bottom edge. Hidden overflow on
 * the layer clips a sheet that reaches beyond it; on the sheet it cuts the children to the rounded
 * top corners.
 */
function getPlaceSheet({ backgroundColor, lineColor }: SheetValues): Style {
  // Needed by the overlay as well as the layer: without the absolute position the overlay would
  // take part in the layout and compete with the sheet for room.
  const everywhere = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 };
  return {
    layer: {
      ...everywhere,
      justifyContent: 'flex-end',
      overflow: 'hidden',
      zIndex: 10,
      // Android draws the raised search bar above it otherwise, and gives it the touches.
      elevation: 3,
    },
    overlay: { ...everywhere, backgroundColor: '#000000' },
    sheet: {
      backgroundColor,
      // In a dark theme, the dimmed list behind has the sheet's own colour.
      borderTopWidth: 1,
      borderTopColor: lineColor,
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
      overflow: 'hidden',
    },
    header: { flexDirection: 'row', alignItems: 'center', height: 108, paddingHorizontal: 20 },
    arrow: { color: SHEET_ACCENT, fontSize: 34 },
    route: {
      marginHorizontal: 20,
      marginBottom: 20,
      borderRadius: 8,
      backgroundColor: SHEET_ACCENT,
      'trellik.ui.Text': { color: '#FFFFFF', fontWeight: 'bold' },
    },
  };
}

function getPlaceDetails(values: SheetValues): Style {
  const { text, linkColor, backgroundColor, profileNumbers, profileText } = values;
  // An undefined answer of isLight would pick the fixed blue here, while getListSearch, which
  // compares with false, would treat it as light. In numberStyle the line height comes after the
  // spread, so it replaces one that profileNumbers may hold.
  return {
    'marivo.locations.PlaceDetails': { backgroundColor },
    'marivo.locations.MediumPlaceDetails': { container: { backgroundColor, flex: 1 } },
    'marivo.locations.LoyaltyPlaceDetails': {
      disclosureButtonText: {
        // On a light ground the blue can't be read.
        color: isLight(backgroundColor) ? linkColor : '#1ea6de',
        textDecorationLine: 'underline',
      },
      refreshControl: include('refreshControl'),
      numberStyle: { ...profileNumbers, lineHeight: lineHeight(profileNumbers) },
      textStyle: { ...profileText, paddingTop: 2, lineHeight: lineHeight(text) },
    },
  };
}
