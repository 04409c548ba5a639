/*
 * Shows one picture at a time, with a touch area over it for each address in `images`. A touch
 * stores the index of its area, which picks the address of the picture, and then passes the same
 * index to the caller. The picture reports a size through `onSize`, and the layer of touch areas
 * takes it over.
 */
import { useState } from 'react';
import { connectStyle, ScalableImage, type Style, Touchable, View } from '~/platform/kit';
import { ext } from '../const';

export interface ClickableImageSectionsProps {
  /** Addresses, one for each section. */
  images?: string[];
  /** The picture that shows until a section is touched; a new one takes over. */
  initialImageIndex?: number;
  onSectionClicked?: (index: number) => void;
  disablePressHandler?: boolean;
  /** "vertical" cuts put the sections beside one another. */
  splitDirection?: 'vertical' | 'horizontal';
  testID?: string;
}

function ClickableImageSectionsView({
  images = [],
  initialImageIndex = 0,
  onSectionClicked,
  disablePressHandler = false,
  splitDirection = 'vertical',
  testID = 'clickableImageSections',
  style,
}: ClickableImageSectionsProps & { style: Style }) {
  const [shown, setShown] = useState({ index: initialImageIndex, initial: initialImageIndex });
  const [size, setSize] = useState({ width: 0, height: 0 });
  // Setting state while drawing makes React draw again at once with the new index. `initial` then
  // equals the prop, which ends the loop. If index 2 was touched and the prop goes from 0 to 1,
  // picture 1 shows.
  if (shown.initial !== initialImageIndex) {
    setShown({ index: initialImageIndex, initial: initialImageIndex });
  }
  // Has to follow the hooks, whose number may not change when an empty list fills up.
  if (images.length === 0) return null;

  const select = (index: number) => {
    setShown({ index, initial: initialImageIndex });
    onSectionClicked?.(index);
  };
  // The size comes after the style, so it wins. It is 0 by 0 until the picture has reported one.
  const layer = {
    ...style.sectionsContainer,
    ...size,
    flexDirection: splitDirection === 'vertical' ? 'row' : 'column',
  };
  return (
    <View style={style.container} testID={testID}>
      {disablePressHandler ? null : (
        <View style={layer}>
          {images.map((image, index) => (
            <Touchable
              key={image}
              activeOpacity={1}
              accessibilityRole="button"
              accessibilityLabel={`${index + 1} / ${images.length}`}
              aria-current={index === shown.index}
              style={style.touchableSection}
              onPress={() => select(index)}
            />
          ))}
        </View>
      )}
      <ScalableImage
        source={{ uri: images[shown.index] }}
        width={style.imageWidth}
        onSize={setSize}
      />
    </View>
  );
}

/** One of several pictures; touching a part of it shows the picture of that part. */
export const ClickableImageSections = connectStyle(ext('ClickableImageSections'))(
  ClickableImageSectionsView,
);
