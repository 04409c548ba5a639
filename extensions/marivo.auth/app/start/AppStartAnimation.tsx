import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import type { AnyComponent } from '~/platform/app-builder';
import { Screen, useOnOpen } from '~/platform/kit';

let source: object | undefined;

/** The animation that a client plays before the first slide. */
export const getStartAnimation = () => source;
export function setStartAnimation(animation: object) {
  source = animation;
}

interface Props {
  onAnimationDone?: () => void;
}

const white = { backgroundColor: '#ffffff', alignItems: 'center', justifyContent: 'center' };

/** Plays the start animation once; where nothing can play it, it is over at once. */
export function AppStartAnimation({ onAnimationDone }: Props) {
  const Animation = getExtension('marivo.animations')?.LottieViewWrapper as
    | AnyComponent
    | undefined;
  useOnOpen(() => {
    if (!Animation) onAnimationDone?.();
  });
  return (
    <Screen style={white}>
      {Animation ? (
        <Animation
          autoPlay
          loop={false}
          duration={1000}
          source={source}
          style={{ height: '100%' }}
          onAnimationFinish={onAnimationDone}
        />
      ) : null}
    </Screen>
  );
}
