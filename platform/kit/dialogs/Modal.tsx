import { useState } from 'react';
import { type ModalProps, Modal as NativeModal, View } from 'react-native';
import { drawInside, useResolvedStyle } from '../engine/kit';
import { FeedsDriver } from '../scrolling/scrollDriver';
import { TextLimit } from '../texts/TextLimit';
import { useBackButton } from '../useBackButton';
import { ModalPlace, ModalPlaceContext, useModalTurn } from './useModalTurn';

const connection = { styleName: 'trellik.ui.Modal', startsAfresh: true };

/** Takes the focus that browsers give to what has opened; the first control would show a frame. */
const FocusStart = () => <View tabIndex={-1} style={{ position: 'absolute', outlineWidth: 0 }} />;

/** React Native's modal. The back button is its close request, in the browser too. */
export function Modal({ visible = true, onRequestClose, children, ...props }: ModalProps) {
  const resolved = useResolvedStyle(connection, undefined, undefined);
  const { animationType = 'none' } = props;
  const isOpen = useModalTurn(visible, animationType !== 'none');
  const [place] = useState(() => new ModalPlace());
  useBackButton(visible, () => onRequestClose?.(undefined as never));
  return drawInside(
    resolved,
    <NativeModal {...props} visible={isOpen} onRequestClose={onRequestClose}>
      <FocusStart />
      <ModalPlaceContext value={place}>
        <FeedsDriver value={false}>
          {/* The bar that it was opened from may hold its own texts small. */}
          <TextLimit value={undefined}>{children}</TextLimit>
        </FeedsDriver>
      </ModalPlaceContext>
    </NativeModal>,
    true,
  );
}
