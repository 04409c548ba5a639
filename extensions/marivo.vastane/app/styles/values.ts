/*
 * Reads the active theme's variables through `resolveVariable` and gathers them in one plain
 * object, which the sections of the style sheet take as their input. Small typed readers for
 * colours, sizes and fonts do the lookups, and helpers derive the values that need a choice, such
 * as the button's measures and the colour of the fulfilled icon. Nothing is kept between calls, so
 * the theme's variables have to be set before `getSheetValues` runs.
 */
import { StyleSheet } from 'react-native';
import type { Font } from '~/extensions/marivo.core-ui/app/styles/helpers';
import { getListItemFont } from '~/extensions/trellik.navigation/app/styles/helpers';
import { resolveVariable } from '~/platform/kit';

const color = (path: string): string | undefined => resolveVariable(path);
const size = (path: string): number | undefined => resolveVariable(path);
/**
 * An unset font becomes an empty object, so its fields can be read or spread without a check;
 * colours and sizes stay unset instead.
 */
const font = (path: string): Font => resolveVariable(path) ?? {};
const navigation = (name: string) => `trellik.navigation.${name}`;

/** The theme variables and what the style sheet derives from them, read anew for each tree. */
export function getSheetValues() {
  return {
    text: font('text'),
    title: font('title'),
    subtitle: font('subtitle'),
    heading: font('heading'),
    caption: font('caption'),
    linkColor: color('links.color'),

    backgroundColor: color('backgroundColor'),
    paperColor: color('paperColor'),
    featuredColor: color('featuredColor'),
    lineColor: color('lineColor'),

    smallGutter: size('smallGutter'),
    mediumGutter: size('mediumGutter'),
    largeGutter: size('largeGutter'),
    windowWidth: resolveVariable('sizes.window.width') as number,

    button: getButtonValues(),
    modal: {
      backgroundColor: color('modalBackgroundColor'),
      highlightColor: color('modalHighlightColor'),
      textColor: color('modalTextColor'),
    },
    navBar: {
      backgroundColor: color(navigation('navBarBackground')),
      borderColor: color(navigation('navBarBorderColor')),
      iconsColor: color(navigation('navBarIconsColor')),
      text: font(navigation('navBarText')),
    },
    subNav: {
      borderColor: color(navigation('subNavListBorderColor')),
      itemFont: getListItemFont(),
    },
    profileNumbers: font('pelnaProfilePointsAndAwardsNumbers'),
    profileText: font('pelnaProfilePointsAndAwardsText'),
    fulfilledIconColor: getFulfilledIconColor(),
  };
}

/**
 * Inferred from the function, so a new entry there reaches the sections' types without a second
 * list.
 */
export type SheetValues = ReturnType<typeof getSheetValues>;

function getButtonValues() {
  // With `??` a width of 0 counts as given: 0 beside a fallback of 3 stays 0, and only null or
  // undefined gives 3.
  const borderWidth = size('buttonBaseBorderWidth') ?? size('primaryButtonBorderWidth.fontSize');
  // A width of 1 becomes the thinnest line the screen can draw, and 2 stays 2.
  return {
    backgroundColor: color('primaryButtonBackgroundColor'),
    borderColor: color('primaryButtonBorderColor'),
    text: font('primaryButtonText'),
    secondaryTextColor: color('secondaryButtonTextColor'),
    borderRadius: size('buttonBaseBorderRadius') ?? size('primaryButtonBorderRadius.fontSize'),
    borderWidth: borderWidth === 1 ? StyleSheet.hairlineWidth : borderWidth,
    height: size('buttonBaseHeight') ?? size('primaryButtonHeight.fontSize'),
    borderless: borderWidth === 0,
  };
}

/** Themes that were made before the accent colour existed carry this grey. */
function getFulfilledIconColor() {
  const own = color('fullfilledRequirementIconColor');
  return own === '#222222' ? color('featuredColor') : own;
}
