import { Switch as NativeSwitch, type SwitchProps as NativeSwitchProps } from 'react-native';
import { type StyleConnection, type Themed, useResolvedStyle } from '../engine/kit';

export interface SwitchProps extends Themed<NativeSwitchProps> {
  /** The track's colour while it is off. */
  tintColor?: string;
  /** The track's colour while it is on. */
  onTintColor?: string;
}

const connection: StyleConnection = {
  styleName: 'trellik.ui.Switch',
  propKeys: ['tintColor', 'onTintColor', 'thumbColor'],
};

/** Turns something on and off. It shows `value`, so a change that the screen refuses snaps back. */
export function Switch({
  style,
  styleName,
  value,
  tintColor,
  onTintColor,
  thumbColor,
  ...props
}: SwitchProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const themed = resolved.style;
  const thumb = thumbColor ?? themed.thumbColor;
  // Browsers know two colours of the thumb.
  const browserProps = { activeThumbColor: thumb };
  return (
    <NativeSwitch
      {...props}
      {...browserProps}
      value={Boolean(value)}
      thumbColor={thumb}
      trackColor={{
        false: tintColor ?? themed.tintColor,
        true: onTintColor ?? themed.onTintColor,
      }}
      style={resolved.native}
    />
  );
}
