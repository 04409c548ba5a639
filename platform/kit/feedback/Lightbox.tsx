import { Children, isValidElement, type ReactElement, useState } from 'react';
import { Pressable } from 'react-native';
import { ScreenModal } from '../dialogs/ScreenModal';
import { drawInside, type KitProps, type StyleInput, useResolvedStyle } from '../engine/kit';
import { describeIcon } from '../engine/kitDefaults';
import { Image, type PictureSource } from '../pictures';

export interface LightboxProps extends KitProps {
  /** The small picture; its `source` is what the press shows. */
  children: ReactElement<{ source?: PictureSource }>;
  /** Of the large picture, which also carries `styleName`. */
  previewStyle?: StyleInput;
}

const connection = { styleName: 'trellik.ui.Lightbox' };

/** A press on the picture shows it full screen, another one closes it. */
export function Lightbox({ children, previewStyle, style, styleName, testID }: LightboxProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  const picture = Children.only(children);
  const source = isValidElement(picture) ? picture.props.source : undefined;
  return drawInside(
    resolved,
    <>
      <Pressable
        testID={testID}
        role="button"
        aria-label={describeIcon('zoom')}
        style={resolved.native}
        onPress={() => setIsOpen(true)}
      >
        {picture}
      </Pressable>
      {/* The kit's modal would keep this component's styles from the picture. */}
      <ScreenModal
        visible={isOpen}
        animationType="fade"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={close}
      >
        <Pressable
          testID="lightbox.preview"
          role="button"
          aria-label={describeIcon('close')}
          style={resolved.style.backdrop}
          onPress={close}
        >
          {/* In its own size: Android's smaller copies blur what members want to read. */}
          <Image source={source} resizeMethod="auto" styleName={styleName} style={previewStyle} />
        </Pressable>
      </ScreenModal>
    </>,
  );
}
