/*
 * Draws the native pull indicator, with colours from the props or from the style.
 */
import { type ColorValue, RefreshControl as NativeRefreshControl } from 'react-native';
import { os } from '~/platform/device/system';
import { useStyle } from '../engine';
import type { RefreshControlProps } from './refreshControlTypes';

export function RefreshControl({ style, styleName, onRefresh, ...props }: RefreshControlProps) {
  // The three colours are taken out here, because the native control takes them as props; what
  // remains is layout.
  const { tintColor, colors, progressBackgroundColor, ...layout } = useStyle(
    'trellik.ui.RefreshControl',
    { style, styleName },
  );
  // Android fails on an empty list.
  const wheel = [props.colors ?? colors ?? props.tintColor ?? tintColor].flat().filter(Boolean);
  // iOS has no way to switch the pull off.
  if (os() === 'ios' && !onRefresh && !props.refreshing) return null;
  // With just a tintColor of "red", `wheel` is ["red"]; without any colour, `colors` is undefined.
  return (
    <NativeRefreshControl
      tintColor={tintColor}
      progressBackgroundColor={progressBackgroundColor}
      {...props}
      colors={wheel.length > 0 ? (wheel as ColorValue[]) : undefined}
      enabled={onRefresh !== undefined}
      onRefresh={onRefresh}
      style={layout}
    />
  );
}
