import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { getGlobalModalComponent } from '../services/globalModals';
import { modalQueueRemove } from '../state/actions';
import { getModalQueue } from '../state/selectors';
import { FullScreenModalWrapper } from './FullScreenModalWrapper';

/** Between the closing of one modal and the next one. */
const PAUSE = 1000;

const FADE = {
  animationIn: 'fadeIn',
  animationInTiming: 300,
  animationOut: 'fadeOut',
  animationOutTiming: 300,
} as const;

/** Shows what waits in the modal queue above every screen, one after the other. */
export function GlobalModalComponent() {
  const dispatch = useAppDispatch();
  const modalQueue = useSelector(getModalQueue);
  const [closedId, setClosedId] = useState('');
  // A second call, in the same moment or much later, must not take another modal away.
  const closedIds = useRef(new Set<string>());
  if (!modalQueue.isActive) return null;

  const head = modalQueue.queue.at(0);
  const Component = getGlobalModalComponent(head?.componentName);
  const closeModal = () => {
    if (!head || closedIds.current.has(head.id)) return;
    closedIds.current.add(head.id);
    setClosedId(head.id);
    setTimeout(() => dispatch(modalQueueRemove()), PAUSE);
  };
  return (
    <FullScreenModalWrapper
      {...FADE}
      {...head?.modalProps}
      isModalVisible={head !== undefined && head.id !== closedId}
      closeModal={closeModal}
    >
      {Component ? <Component {...head?.componentProps} closeModal={closeModal} /> : null}
    </FullScreenModalWrapper>
  );
}
