/*
 * Builds the styles of the filter and of the sort view from theme variables. The filter's entry is
 * put together from three functions, for items, inputs and buttons, whose results are spread into
 * one flat object. Their key names must therefore stay distinct, because a later group would
 * silently replace an equal name of an earlier one. The sort view has a function and an entry of
 * its own.
 */
import { getFontStyles } from '~/extensions/marivo.core-ui/app/styles/getFontStyles';
import { type Font, HAIRLINE } from '~/extensions/marivo.core-ui/app/styles/helpers';
import { resolveVariable, type Style } from '~/platform/kit';
import { ext } from '../const';

/** What narrows down and orders lists. */
export const getFilterStyles = (): Style => ({
  [ext('GenericFilter')]: {
    ...getFilterItems(),
    ...getFilterInputs(),
    ...getFilterButtons(),
  },
  [ext('GenericSort')]: getSort(),
});

/**
 * Labels and the buttons for single filter values. The label and field fonts go through
 * getFontStyles with the weight that the theme gives them.
 */
function getFilterItems(): Style {
  const label: Font = resolveVariable('filterLabelFontStyle') ?? {};
  const field: Font = resolveVariable('filterFieldFontStyle') ?? {};
  // Serves as both border and fill, so a chosen item shows no separate outline.
  const activeColor = resolveVariable('itemButtonActiveFillColor');
  // The active variants carry colours alone; padding, border width and radius stand in the neutral
  // ones, which have to be applied along with them. Letter spacing comes after the field font and
  // resets whatever that brought.
  return {
    container: {},
    innerContainer: { marginBottom: 30 },
    filterLabel: {
      ...label,
      ...getFontStyles(label.fontFamily, label.fontWeight),
      marginBottom: 14,
    },
    filterItemButton: {
      paddingVertical: 5,
      paddingHorizontal: 18,
      borderWidth: 1,
      borderColor: resolveVariable('itemButtonNeutralBorderColor'),
      backgroundColor: resolveVariable('itemButtonNeutralFillColor'),
      borderRadius: 6,
      width: 'auto',
      marginRight: 5,
      marginTop: 5,
    },
    filterItemButtonActive: { borderColor: activeColor, backgroundColor: activeColor },
    filterText: {
      ...field,
      ...getFontStyles(field.fontFamily, field.fontWeight),
      letterSpacing: 0,
    },
    filterTextActive: { color: resolveVariable('itemButtonActiveTextColor') },
    multiSelect: { container: { flexDirection: 'row', alignItems: 'center' } },
  };
}

/**
 * Search field and range boxes, which share one font so that typed text looks the same in both.
 */
function getFilterInputs(): Style {
  const field: Font = resolveVariable('filterFieldFontStyle') ?? {};
  // Asks for the normal weight whatever the theme says, unlike filterText, which uses the same
  // font with its own weight.
  const inputFont = { ...field, ...getFontStyles(field.fontFamily, 'normal') };
  // Painted on the search box and on the input within it, so that the two look like one surface.
  const backgroundColor = resolveVariable('searchBoxBackgroundColor');
  // The search box's radius of 20 is half the input's height of 40, which gives fully round ends
  // as long as the box is no taller than the input. The side padding of 35 keeps typed text away
  // from both edges.
  return {
    searchContainer: {
      paddingHorizontal: 15,
      borderRadius: 20,
      overflow: 'hidden',
      backgroundColor,
      position: 'relative',
      flex: 1,
    },
    searchInput: {
      flex: 1,
      width: '100%',
      paddingLeft: 35,
      paddingRight: 35,
      backgroundColor,
      height: 40,
      ...inputFont,
    },
    rangeFilterInputBox: {
      width: 110,
      height: 40,
      padding: 10,
      borderColor: resolveVariable('filterDividerColor'),
      borderRadius: 6,
      marginRight: 20,
      ...inputFont,
      withBorder: { borderWidth: 1 },
      withoutBorder: { borderWidth: 1 },
    },
  };
}

/**
 * Neutral and active button texts, the divider and the close icon. Single colours are read by
 * path, such as "text.color", since the rest of those fonts is not wanted here.
 */
const getFilterButtons = (): Style => ({
  confirmButtonNeutral: {
    backgroundColor: resolveVariable('secondaryButtonBackgroundColor'),
    borderColor: resolveVariable('secondaryButtonBorderColor'),
  },
  confirmButtonNeutralText: { color: resolveVariable('secondaryButtonTextColor') },
  confirmButtonActiveText: { color: resolveVariable('primaryButtonText.color') },
  divider: {
    borderColor: resolveVariable('filterDividerColor'),
    borderBottomWidth: 1,
    padding: 0,
    marginVertical: 20,
  },
  closeIcon: { color: resolveVariable('text.color') },
});

/**
 * The sort view: a title row with buttons, then sections of list items.
 */
function getSort(): Style {
  const text: Font = resolveVariable('text') ?? {};
  const title: Font = resolveVariable('title') ?? {};
  const featuredColor = resolveVariable('featuredColor');
  // Shared by the title row and the list items, so their separating lines stay alike.
  const underline = {
    borderBottomWidth: HAIRLINE,
    borderBottomColor: resolveVariable('lineColor'),
  };
  // Flex values divide the title row in proportion: with a button wrapper of 30 on either side,
  // the title gets 40 of 100 parts and stays centred. The title takes family, weight and colour
  // but no size from the theme. Section titles use the family of the body text at weight 700.
  return {
    container: { backgroundColor: resolveVariable('backgroundColor'), flex: 1 },
    titleSection: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingTop: 6,
      paddingBottom: 16,
      ...underline,
      minHeight: 24,
    },
    titleButtons: {
      wrapper: { flex: 30 },
      icon: { marginVertical: 0 },
      button: { justifyContent: 'flex-start', marginLeft: 15 },
      buttonText: { ...text, fontSize: 13 },
    },
    title: {
      ...getFontStyles(title.fontFamily, title.fontWeight),
      color: featuredColor,
      flex: 40,
      textAlign: 'center',
    },
    contentWrapper: { padding: 15 },
    contentSection: { paddingVertical: 10 },
    contentSectionTitle: getFontStyles(text.fontFamily, '700'),
    listItem: { flexDirection: 'row', paddingVertical: 15, ...underline },
    listItemIcon: { marginRight: 5, height: 18, color: featuredColor },
    activeListItem: { color: featuredColor },
  };
}
