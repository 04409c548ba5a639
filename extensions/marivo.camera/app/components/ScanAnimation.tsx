import type { ComponentType } from 'react';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Text, Touchable } from '~/platform/kit';
import animation from '../assets/scan-animation.json';
import { ext } from '../const';

interface Props {
  /** Plays animations; from the optional extension `marivo.animations`. */
  Player: ComponentType<any>;
  onUnderstood: () => void;
}

const CARD = {
  position: 'absolute',
  width: '68%',
  alignSelf: 'center',
  alignItems: 'center',
  padding: 16,
  borderRadius: 12,
  backgroundColor: 'white',
};
const LABEL = { color: 'black' };
const PICTURE = { width: 160, height: 160 };

/** Shows how to hold a code before the camera. */
export const ScanAnimation = ({ Player, onUnderstood }: Props) => (
  <Touchable style={CARD} onPress={onUnderstood}>
    <Text styleName="bold" style={LABEL}>
      {I18n.t(ext('qrCodeScanner.animationUnderstoodText'))}
    </Text>
    <Player source={animation} autoPlay loop style={PICTURE} />
  </Touchable>
);
