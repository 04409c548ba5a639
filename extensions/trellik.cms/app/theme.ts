/*
 * Builds the default style of the search input. Colours and the window width come from theme
 * variables, and fixed values or the device step in where a variable is null or undefined.
 */
import { Dimensions } from 'react-native';
import {
  createScopedResolver,
  dimensionRelativeToIphone,
  resolveVariable,
  type Style,
} from '~/platform/kit';
import { ext } from './const';

export function createStyles(): Style {
  // Read when the styles are created: the input's width is a plain number that stays as it is
  // until createStyles runs again.
  const width = resolveVariable('sizes.window.width') ?? Dimensions.get('window').width;
  // Shared by the box and the text field in it, so the field does not stand out as a patch.
  const backgroundColor = resolveVariable('searchInputBackgroundColor') ?? '#F0F0F0';
  const color = resolveVariable('searchTextColor') ?? '#666666';
  return {
    [ext('SearchInput')]: {
      container: {
        height: 44,
        justifyContent: 'center',
        backgroundColor: createScopedResolver('trellik.navigation')('navBarBackground'),
      },
      searchBackground: {
        height: 30,
        marginHorizontal: resolveVariable('smallGutter'),
        borderRadius: 4,
        backgroundColor,
      },
      searchIcon: { color, marginHorizontal: 10, marginVertical: 5 },
      searchTextInput: {
        color,
        placeholderTextColor: color,
        selectionColor: color,
        backgroundColor,
        width: width - dimensionRelativeToIphone(110),
        height: 30,
        marginLeft: 0,
        paddingLeft: 0,
        paddingTop: 0,
        paddingBottom: 0,
      },
      clearSearchContainer: { width: 44, height: 30 },
      clearSearchIcon: { color },
    },
  };
}
