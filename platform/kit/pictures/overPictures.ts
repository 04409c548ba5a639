import { INCLUDE } from '../engine/includes';
import type { Style } from '../engine/types';

const bright = { color: '#ffffff' };
const PLAY_SIZE = 56;

/** Texts and icons on a dark ground. */
export const brightTexts: Style = {
  'trellik.ui.Heading': bright,
  'trellik.ui.Title': bright,
  'trellik.ui.Subtitle': bright,
  'trellik.ui.Caption': bright,
  'trellik.ui.Text': bright,
  'trellik.ui.Icon': bright,
};

/** An overlay that covers the picture it lies on. */
export const coveringOverlay: Style = {
  [INCLUDE]: ['fillParent', 'commonVariants'],
  alignItems: 'center',
  justifyContent: 'center',
  '.rounded-small': {
    top: '50%',
    right: 'auto',
    bottom: 'auto',
    left: '50%',
    width: PLAY_SIZE,
    height: PLAY_SIZE,
    marginTop: -PLAY_SIZE / 2,
    marginLeft: -PLAY_SIZE / 2,
    borderRadius: PLAY_SIZE / 2,
  },
};

/** A tile that covers a picture, its texts at the bottom. */
export const coveringTile = (padding: number): Style => ({
  [INCLUDE]: ['commonVariants'],
  flex: 1,
  alignSelf: 'stretch',
  justifyContent: 'flex-end',
  padding,
  // White texts stand out from any picture then.
  backgroundColor: 'rgba(0, 0, 0, 0.55)',
  ...brightTexts,
  '.text-centric': { justifyContent: 'center' },
});
