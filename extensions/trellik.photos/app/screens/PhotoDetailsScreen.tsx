/*
 * Shows the photos of a list in a full-screen gallery and keeps the header in step with it. The
 * gallery reports the shown photo and its mode through callbacks into local state, and each change
 * makes new header options. In preview mode the close button and the title give way, and on iOS
 * the status bar is hidden as well.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { drawHeaderShareButton } from '~/extensions/trellik.layouts/app/components/drawHeaderShareButton';
import { HeaderCloseButton } from '~/extensions/trellik.navigation/app/components/header/HeaderCloseButton';
import type { HeaderButtonProps } from '~/extensions/trellik.navigation/app/components/header/HeaderIconButton';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import { closeModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { os } from '~/platform/device/system';
import {
  connectStyle,
  ImageGallery,
  ImageGalleryOverlay,
  Screen,
  StatusBar,
  type Style,
} from '~/platform/kit';
import { PHOTO_DETAILS_SCREEN } from '../const';
import type { Photo } from '../state/types';

type Mode = 'gallery' | 'preview';

const drawCloseButton = ({ tintColor }: HeaderButtonProps) => (
  <HeaderCloseButton tintColor={tintColor} onPress={closeModal} />
);
/**
 * Passed as headerLeft to put nothing in the place of the button.
 */
const drawNothing = () => null;

/**
 * The theme's icon and title styles are spread after those of the clear look, so they win where
 * both set a value.
 */
function getHeaderOptions(mode: Mode, photos: Photo[], index: number, style: Style) {
  const styles = composeNavigationStyles(['clear']);
  const clear = {
    ...styles,
    headerTintColor: { ...styles.headerTintColor, ...style.headerIcon },
    headerTitleStyle: { ...styles.headerTitleStyle, ...style.headerTitle },
  };
  if (mode === 'preview') return { ...clear, headerLeft: drawNothing, title: '' };
  // The fallback keeps the destructuring from throwing when no photo stands at the index.
  const { title, source } = photos[index] ?? {};
  // The index counts from 0 and the title from 1, so index 2 of 12 photos reads "3 / 12".
  return {
    ...clear,
    headerLeft: drawCloseButton,
    headerRight: source?.uri ? drawHeaderShareButton({ title, url: source.uri }) : undefined,
    title: `${index + 1} / ${photos.length}`,
  };
}

/** All photos of a list, one at a time over the whole screen. */
export const PhotoDetailsScreen = needsRecord(
  'photos',
  connectStyle(PHOTO_DETAILS_SCREEN)((props: ScreenProps & { style: Style }) => {
    const { navigation, style } = props;
    const { photo, photos } = getRouteParams<{ photo: Photo; photos: Photo[] }>(props);
    const [mode, setMode] = useState<Mode>('gallery');
    // Runs on the first render only, after which the gallery's own callback moves the index. A
    // photo that isn't in the list gives -1, which Math.max turns into 0, the first photo.
    const [index, setIndex] = useState(() =>
      Math.max(
        photos.findIndex(({ id }) => id === photo.id),
        0,
      ),
    );
    // A layout effect sets the options before the screen is painted, so the header doesn't lag
    // behind the gallery.
    useLayoutEffect(() => {
      navigation.setOptions(getHeaderOptions(mode, photos, index, style));
    }, [navigation, mode, photos, index, style]);

    // It comes back also when the gallery is left while the bar is hidden.
    useEffect(() => {
      if (mode !== 'preview' || os() !== 'ios') return;
      StatusBar.setHidden(true, 'fade');
      return () => StatusBar.setHidden(false, 'fade');
    }, [mode]);

    return (
      <Screen styleName="paper">
        <ImageGallery
          data={photos}
          selectedIndex={index}
          onIndexSelected={setIndex}
          onModeChanged={setMode}
          renderImageOverlay={({ title, description }) => (
            <ImageGalleryOverlay styleName="full-screen" title={title} description={description} />
          )}
        />
      </Screen>
    );
  }),
);
