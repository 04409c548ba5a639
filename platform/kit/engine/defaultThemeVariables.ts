/*
 * Holds the starting text descriptors, colours and gutters of a theme in one plain record.
 */
import type { Style } from './types';

/**
 * The weight is normal unless given, so caption is normal at 12 points and heading bold at 25. The
 * family stays undefined, and fitFontFace returns a style without one as it is.
 */
const font = (color: string, fontSize: number, fontWeight = 'normal') => ({
  color,
  fontFamily: undefined,
  fontSize,
  fontWeight,
  fontStyle: 'normal',
});

/** The variables that the base theme reads. Every theme starts from them and overrides some. */
export const defaultThemeVariables: Style = {
  text: font('#444f6c', 15),
  heading: font('#1f2937', 25, 'bold'),
  title: font('#1f2937', 20, 'bold'),
  subtitle: font('#1f2937', 15, 'bold'),
  caption: font('#6b7280', 12),
  links: { color: '#1d6fd1' },
  backgroundColor: '#f4f5f7',
  paperColor: '#ffffff',
  lineColor: '#dfe2e8',
  featuredColor: '#1d6fd1',
  primaryButtonText: font('#ffffff', 15, 'bold'),
  primaryButtonBackgroundColor: '#1d6fd1',
  primaryButtonBorderColor: '#1d6fd1',
  secondaryButtonBackgroundColor: '#ffffff',
  secondaryButtonBorderColor: '#c5cad4',
  secondaryButtonTextColor: '#1f2937',
  smallGutter: 8,
  mediumGutter: 15,
  largeGutter: 20,
  extraLargeGutter: 25,
};
