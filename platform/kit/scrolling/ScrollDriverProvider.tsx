import { type ReactNode, useEffect, useRef } from 'react';
import type { Animated } from 'react-native';
import { useScrollDriver } from './scrollDriver';

interface Props {
  /** Called once, after mounting, with the value that follows the scrolling of the screen in front. */
  onDriverChange: (driver: Animated.Value) => void;
  children?: ReactNode;
}

export function ScrollDriverProvider({ onDriverChange, children }: Props) {
  const driver = useScrollDriver();
  const report = useRef(onDriverChange);
  useEffect(() => report.current(driver), [driver]);
  return children;
}
