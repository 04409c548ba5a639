/*
 * Plays a Lottie animation up to the share of the needed points that the member has, provided that
 * the optional extension is there and an address is given. The file is downloaded and loaded
 * first, and only then does an animated value run to that share. When the points change later, it
 * moves on from where it stands. A failed load is logged and leaves a blank space of the reserved
 * height.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { type Style, useOnOpen, View } from '~/platform/kit';
import { getAnimationProgress } from './favouriteProgress';

/** What the optional extension `marivo.animations` offers. */
interface Animations {
  downloadLottieAnimation: (
    key: string,
    url: string,
    force: boolean,
  ) => Promise<{ animationPath?: string }>;
  loadAnimation: (path: string) => Promise<unknown>;
  LottieViewWrapper: ComponentType<{
    source: unknown;
    progress: Animated.Value;
    loop: boolean;
    style?: Style;
  }>;
}

interface Props {
  /** Address of the animation's file. */
  url: string;
  forceDownload: boolean;
  neededPoints: number;
  points: number;
  style?: Style;
}

const DEFAULT_HEIGHT = 150;

/**
 * Gives the loaded file, or nothing usable until then. An answer without animationPath skips the
 * loading and passes on as a falsy value, so the view stays hidden just as after a failure.
 */
function useAnimationFile(animations: Animations | undefined, url: string, force: boolean) {
  const [file, setFile] = useState<unknown>();
  useOnOpen(() => {
    if (!animations || !url) return;
    animations
      .downloadLottieAnimation('favourite_reward_animation', url, force)
      .then(({ animationPath }) => animationPath && animations.loadAnimation(animationPath))
      .then(setFile)
      .catch((error) => console.debug('Error while loading local animation file:', error));
  });
  return file;
}

/** A picture that moves on with the member's points. */
export function FavouriteRewardAnimation({
  url,
  forceDownload,
  neededPoints,
  points,
  style,
}: Props) {
  // Looked up once and kept in state, so that LottieViewWrapper remains the same component type
  // over all renders and isn't mounted anew.
  const [animations] = useState(() => getExtension('marivo.animations') as Animations | undefined);
  const file = useAnimationFile(animations, url, forceDownload);
  // The ref keeps one value for the component's life; a new one in each render would throw the
  // progress back to 0.
  const progress = useRef(new Animated.Value(0)).current;

  // Waits for the file, as the three seconds would otherwise pass unseen. With 300 needed points
  // and 199 collected, the value runs to 0.66.
  useEffect(() => {
    if (!file) return;
    Animated.timing(progress, {
      toValue: getAnimationProgress(neededPoints, points),
      duration: 3000,
      easing: Easing.linear,
      useNativeDriver: true,
    }).start();
  }, [file, progress, neededPoints, points]);

  // This return has to stay below the hooks, which React needs in the same order in each render.
  // From here on the height is reserved even before the file is there, so the content below
  // doesn't jump when it arrives.
  if (!animations || !url) return null;
  return (
    <View style={{ height: style?.height ?? DEFAULT_HEIGHT }}>
      {file ? (
        <animations.LottieViewWrapper
          source={file}
          progress={progress}
          loop={false}
          style={style}
        />
      ) : null}
    </View>
  );
}
