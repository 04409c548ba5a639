import { type ModalProps, Modal as NativeModal, View } from 'react-native';
import { drawInside, useResolvedStyle } from '../engine/kit';
import { FeedsDriver } from '../scrolling/scrollDriver';
import { useBackButton } from '../useBackButton';

const connection = { styleName: 'trellik.ui.Modal', startsAfresh: true };

/** Takes the focus that browsers give to what has opened; the first control would show a frame. */
const FocusStart = () => <View tabIndex={-1} style={{ position: 'absolute', outlineWidth: 0 }} />;

/** React Native's modal. The back button is its close request, in the browser too. */
export function Modal({ visible = true, onRequestClose, children, ...props }: ModalProps) {
  const resolved = useResolvedStyle(connection, undefined, undefined);
  useBackButton(visible, () => onRequestClose?.(undefined as never));
  return drawInside(
    resolved,
    <NativeModal {...props} visible={visible} onRequestClose={onRequestClose}>
      <FocusStart />
      <FeedsDriver value={false}>{children}</FeedsDriver>
    </NativeModal>,
    true,
  );
}
