/*
 * Shows a film with native controls, under a poster until it is first started. Whether the poster
 * or the controls start it, the player's playingChange event reaches usePauses, which pauses the
 * film that ran before. The film that runs is kept in one variable of the module, shared by all
 * mounted players.
 */
import { NavigationContext } from '@react-navigation/native';
import { type VideoPlayer as Player, useVideoPlayer, VideoView } from 'expo-video';
import { useContext, useEffect, useState } from 'react';
import { View } from 'react-native';
import { toMediaAddress } from '~/platform/device/addresses';
import { Overlay } from '../cards';
import { drawInside, type KitProps, type StyleConnection, useResolvedStyle } from '../engine/kit';
import { ImageBackground, type PictureSource } from '../pictures';
import { Icon, Touchable } from '../texts';

export interface VideoPlayerProps extends Omit<KitProps, 'children'> {
  source: string | { uri: string };
  /** Shown until the film is started. */
  poster?: string | PictureSource;
}

const connection: StyleConnection = { styleName: 'trellik.ui.VideoPlayer' };

const whole = { width: '100%', height: '100%' } as const;

const toPicture = (poster: string | PictureSource): PictureSource =>
  typeof poster === 'string' ? { uri: poster } : poster;

/**
 * The player that started last, or undefined once that one has been unmounted. A paused player may
 * still stand here; pausing it again does no harm.
 */
let playing: Player | undefined;

/** One film at a time, and none behind the member's back: in another tab or below another screen. */
function usePauses(player: Player) {
  // Read from the context directly, as useNavigation would throw outside of a navigator. There the
  // film merely has no blur to listen to.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const subscription = player.addListener('playingChange', ({ isPlaying }) => {
      // Pausing the other player sends an event of its own, which ends here and leaves the
      // variable alone.
      if (!isPlaying) return;
      if (playing !== player) playing?.pause();
      playing = player;
    });
    const stopListening = navigation?.addListener('blur', () => player.pause());
    return () => {
      subscription.remove();
      stopListening?.();
      // Another film may have started since; clearing the variable then would let two play
      // together.
      if (playing === player) playing = undefined;
    };
  }, [player, navigation]);
}

/** A film with the phone's controls; it starts when the member wants it. */
export function VideoPlayer({ source, poster, style, styleName, ...props }: VideoPlayerProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const player = useVideoPlayer(toMediaAddress(typeof source === 'string' ? source : source.uri));
  usePauses(player);
  // Never goes back to false, so a pause or the film's end does not bring back the poster, which
  // would cover the controls.
  const [isStarted, setIsStarted] = useState(false);
  const start = () => {
    setIsStarted(true);
    player.play();
  };
  return drawInside(
    resolved,
    <View {...props} style={resolved.native}>
      <VideoView player={player} nativeControls contentFit="contain" style={whole} />
      {poster && !isStarted ? (
        <Touchable accessibilityRole="button" onPress={start} styleName="fill-parent">
          <ImageBackground source={toPicture(poster)} styleName="fill-parent">
            <Overlay styleName="rounded-small">
              <Icon name="play" />
            </Overlay>
          </ImageBackground>
        </Touchable>
      ) : null}
    </View>,
  );
}
