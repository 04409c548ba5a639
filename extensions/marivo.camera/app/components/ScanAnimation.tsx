import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AnyComponent } from '~/platform/app-builder';
import { Text, Touchable } from '~/platform/kit';
import animation from '../assets/scan-animation.json';
import { ext } from '../const';

interface Props {
  /** Plays animations; from the optional extension `marivo.animations`. */
  Player: AnyComponent;
  onUnderstood: () => void;
  /** Keeps the room of the closing words free, so that they can appear later. */
  hidesLabel?: boolean;
}

const CARD = {
  position: 'absolute',
  width: '68%',
  alignSelf: 'center',
  alignItems: 'center',
  padding: 16,
  borderRadius: 25,
  backgroundColor: 'white',
};
const LABEL = { color: 'black' };
const HIDDEN_LABEL = { color: 'white' };
const PICTURE = { width: 160, height: 160 };

/** Shows how to hold a code before the camera. */
export const ScanAnimation = ({ Player, onUnderstood, hidesLabel = false }: Props) => (
  <Touchable style={CARD} onPress={onUnderstood}>
    <Text styleName="bold" style={hidesLabel ? HIDDEN_LABEL : LABEL}>
      {I18n.t(ext('qrCodeScanner.animationUnderstoodText'))}
    </Text>
    <Player source={animation} autoPlay loop style={PICTURE} />
  </Touchable>
);
