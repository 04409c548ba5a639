/*
 * Builds the theme rules for the tab bar, radio button, button group and sort list of this
 * extension. Each resolver takes the lookup function from its caller and returns an object with a
 * single key made by ext, so the results can be spread side by side into one tree. Nothing is kept
 * between calls: colours, gutters and fonts are looked up whenever a resolver runs.
 */
import type { resolveVariable, Style } from '~/platform/kit';
import { ext } from '../const';
import { getFontStyles } from './getFontStyles';
import { faded } from './helpers';

/** Gives a theme variable; the kit's own value comes before the common one. */
export type Resolve = typeof resolveVariable;

/**
 * Without title.color, faded passes the missing value on and inactiveColor stays unset; without
 * title.fontFamily, getFontStyles falls back to the family of the body text.
 */
export const tabStyleResolver = (resolve: Resolve): Style => ({
  [ext('TabBar')]: {
    activeColor: resolve('featuredColor'),
    inactiveColor: faded(resolve('title.color'), 0.5),
    indicator: { backgroundColor: resolve('featuredColor') },
    container: { backgroundColor: resolve('backgroundColor') },
    label: getFontStyles(resolve('title.fontFamily'), 'bold'),
  },
});

export const radioStyleResolver = (resolve: Resolve): Style => ({
  [ext('Radio')]: {
    wrapper: {},
    iconWrapper: { marginRight: resolve('smallGutter') },
    iconThemeProps: { color: resolve('text.color') },
    selected: {
      icon: { width: 12 },
      iconThemeProps: { color: resolve('text.color'), fill: resolve('text.color') },
    },
  },
});

export const buttonStyleResolver = (resolve: Resolve): Style => ({
  [ext('ButtonGroup')]: { backgroundColor: resolve('backgroundColor') },
});

export const sortStyleResolver = (resolve: Resolve): Style => ({
  [ext('Sort')]: {
    container: {
      backgroundColor: resolve('backgroundColor'),
      flex: 1,
      padding: resolve('mediumGutter'),
    },
    contentSection: {},
    contentSectionTitle: getFontStyles(resolve('text.fontFamily'), '700'),
    listItem: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: resolve('mediumGutter'),
    },
    listItemIcon: {
      marginRight: resolve('smallGutter'),
      height: 18,
      color: resolve('featuredColor'),
    },
    activeListItem: { color: resolve('featuredColor') },
  },
});
