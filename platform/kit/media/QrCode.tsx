import { View } from 'react-native';
import QrDrawing from 'react-native-qrcode-svg';
import { type KitProps, type StyleConnection, useResolvedStyle } from '../engine/kit';

export interface QrCodeProps extends Omit<KitProps, 'children'> {
  /** What the code says; without it nothing is drawn. */
  value?: string | null;
  size?: number;
  color?: string;
  backgroundColor?: string;
}

const connection: StyleConnection = { styleName: 'trellik.ui.QrCode' };

/** A code for the scanner at the till. */
export function QrCode({
  value,
  size = 100,
  color = 'black',
  backgroundColor = 'white',
  style,
  styleName,
  ...props
}: QrCodeProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  if (!value) return null;
  return (
    <View {...props} style={resolved.native}>
      <QrDrawing
        value={value}
        size={size}
        color={color}
        backgroundColor={backgroundColor}
        // A text too long for a code leaves the place empty.
        onError={() => undefined}
      />
    </View>
  );
}
