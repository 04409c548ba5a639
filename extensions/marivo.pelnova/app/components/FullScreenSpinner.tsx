/*
 * Draws a spinner in a transparent modal while the caller asks for it, and lets the back button
 * hide it if it is cancelable. Its own visibility starts from the props and is taken from them
 * again whenever the caller renders.
 */
import { useState } from 'react';
import { connectStyle, Modal, Spinner, type Style, View } from '~/platform/kit';
import { ext } from '../const';

export interface FullScreenSpinnerProps {
  visible?: boolean;
  /** The back button hides it, until the caller draws it anew. */
  cancelable?: boolean;
}

function FullScreenSpinnerView(props: FullScreenSpinnerProps & { style: Style }) {
  const { visible = false, cancelable = false, style } = props;
  const [drawnWith, setDrawnWith] = useState(props);
  const [isVisible, setIsVisible] = useState(visible);
  // A state change of its own keeps the same props object, so a cancelled spinner stays hidden; a
  // render by the caller brings a new object, and visible counts again. Setting state during
  // render makes React start over before it draws the children, so no outdated frame appears.
  if (drawnWith !== props) {
    setDrawnWith(props);
    setIsVisible(visible);
  }
  if (!isVisible) return null;
  return (
    <Modal
      transparent
      animationType="fade"
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={() => cancelable && setIsVisible(false)}
    >
      <View style={style.modalContainer}>
        <View style={style.modalInnerContainer}>
          <Spinner size="large" color={style.spinnerColor} />
        </View>
      </View>
    </Modal>
  );
}

/** Blocks the whole screen while something is on its way. */
export const FullScreenSpinner = connectStyle(ext('FullScreenSpinner'))(FullScreenSpinnerView);
