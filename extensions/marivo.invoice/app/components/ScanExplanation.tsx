/*
 * Plays the scan animation while `isVisible` is true, the visit count is at most 3 and the member
 * has not closed it. Nothing is shown if the animations extension brings no player.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ScanAnimation } from '~/extensions/marivo.camera/app/components/ScanAnimation';
import { getQrCodeAnimationShowCount } from '~/extensions/marivo.loyalty/app/state/selectors';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';

const VISITS = 3;
const READING_TIME = 2700;

/** Shows on the first visits how to scan a code, where there is something to play it. */
export function ScanExplanation({ isVisible }: { isVisible: boolean }) {
  const { count } = useSelector(getQrCodeAnimationShowCount);
  // The player is itself a function, so it is returned from an initialiser; passed directly, React
  // would call it.
  const [Player] = useState(
    () => getExtension('marivo.animations')?.LottieViewWrapper as ComponentType | undefined,
  );
  const [isClosed, setIsClosed] = useState(false);
  const [isClosable, setIsClosable] = useState(false);
  // The 2.7 seconds run from mounting, also while `isVisible` is still false.
  useEffect(() => {
    const timer = setTimeout(() => setIsClosable(true), READING_TIME);
    return () => clearTimeout(timer);
  }, []);

  if (!Player || !isVisible || isClosed || count > VISITS) return null;
  return (
    <ScanAnimation
      Player={Player}
      hidesLabel={!isClosable}
      onUnderstood={() => setIsClosed(true)}
    />
  );
}
