import { NavigationContext } from '@react-navigation/native';
import {
  type ComponentType,
  type Ref,
  useCallback,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { type HostInstance, type ModalProps, Modal as NativeModal } from 'react-native';
import { shieldFromSecondPress } from '~/platform/device/press-shield';
import { BackPressContext, ModalPresses, systemPresses, useBackPresses } from '../useBackButton';
import { useIsInFront } from '../useIsInFront';
import { noteLayer } from './openLayers';
import { raiseModal } from './raiseModal';
import { setModalShown } from './setModalShown';
import { ModalPlace, ModalPlaceContext, useModalTurn } from './useModalTurn';

/** The package's types know nothing of the reference to the native view. */
const ReferencedModal = NativeModal as ComponentType<ModalProps & { ref: Ref<HostInstance> }>;

export interface ScreenModalProps extends ModalProps {
  /** Its own X, where the back button does less. */
  onClosePress?: () => void;
}

/**
 * React Native's modal. It leaves with the screen that has opened it, and comes back with all that
 * is in it. The back button is its close request, in the browser too.
 */
export function ScreenModal({
  visible = true,
  onRequestClose,
  onClosePress,
  children,
  ...props
}: ScreenModalProps) {
  const [inside] = useState(() => new ModalPlace());
  const isAnimated = (props.animationType ?? 'none') !== 'none';
  const isShown = useModalTurn(useIsInFront() && visible, isAnimated, inside);
  const [wasOpen, setWasOpen] = useState(false);
  const isOpen = visible && (isShown || wasOpen);
  if (isOpen !== wasOpen) setWasOpen(isOpen);
  useEffect(() => (isOpen ? shieldFromSecondPress : undefined), [isOpen]);

  const [presses] = useState(() => new ModalPresses());
  const goBack: ModalProps['onRequestClose'] = (event) => {
    if (!presses.isTaken()) onRequestClose?.(event);
  };
  useBackPresses(systemPresses, visible, () => goBack(undefined as never));

  const navigation = useContext(NavigationContext);
  const close = useRef(() => {});
  close.current = onClosePress ?? (() => onRequestClose?.(undefined as never));
  useEffect(() => {
    if (!isOpen) return;
    return noteLayer({
      isInFront: () => navigation?.isFocused() !== false,
      close: () => close.current(),
    });
  }, [isOpen, navigation]);

  const modal = useRef<HostInstance>(null);
  const keepModal = useCallback((opened: HostInstance | null) => {
    modal.current = opened;
    if (opened) raiseModal(opened);
  }, []);
  const isHidden = useRef(false);
  useEffect(() => {
    if (!isOpen || isHidden.current !== isShown) return;
    const change = () => {
      isHidden.current = !isShown;
      setModalShown(modal.current, isShown);
    };
    // Of two that leave at once, iPhones close only the inner one.
    const delay = isShown ? 0 : inside.getLeavingTime();
    if (delay === 0) return change();
    const timer = setTimeout(change, delay);
    return () => clearTimeout(timer);
  }, [isOpen, isShown, inside]);

  return (
    <ReferencedModal
      {...props}
      ref={keepModal}
      visible={isOpen}
      // Browsers ask a hidden one, too.
      onRequestClose={(event) => isShown && goBack(event)}
    >
      <BackPressContext value={presses}>
        <ModalPlaceContext value={inside}>{children}</ModalPlaceContext>
      </BackPressContext>
    </ReferencedModal>
  );
}
