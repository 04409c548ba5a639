import { createContext, use } from 'react';
import type { ImageStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Room {
  width: number;
  /** How far the items reach into the header from its two sides. */
  left: number;
  right: number;
}

export const HeaderRoom = createContext<Room | undefined>(undefined);

const GAP = 8;

/**
 * Pictures are as wide as the header and have their logo in the middle third. It stays there while
 * the items leave it room, else it moves between them, and shrinks where it has to.
 */
export function placeLogo({ width, left, right }: Room) {
  const free = Math.max(width - left - right - 2 * GAP, 0);
  const scale = Math.min(free / (width / 3), 1);
  const half = (width / 6) * scale;
  const centre = Math.min(Math.max(width / 2, left + GAP + half), width - right - GAP - half);
  return { scale, shift: centre - width / 2 };
}

export function useLogoPlace(): ImageStyle | undefined {
  const room = use(HeaderRoom);
  const { top } = useSafeAreaInsets();
  if (!room) return undefined;
  const { scale, shift } = placeLogo(room);
  // The items stand below the status bar, and a smaller logo on their line.
  const drop = (top / 2) * (1 - scale);
  return { transform: [{ translateX: shift }, { translateY: drop }, { scale }] };
}
