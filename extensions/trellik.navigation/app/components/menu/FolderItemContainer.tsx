import type { ReactNode } from 'react';
import { resolveIconSource } from '~/extensions/trellik.theme/app/services/resolveIconSource';
import { Image, type Style, speakInside, Touchable, View } from '~/platform/kit';

interface FolderItemContainerProps {
  /** The entry `backgroundImage` is the image's, the rest the container's. */
  style?: Style;
  styleName?: string;
  backgroundImageUrl?: string;
  /** For screen readers, where no text shows it. */
  hiddenTitle?: string;
  onPress?: () => void;
  children?: ReactNode;
}

/** The pressable area of a folder's item, with a picture behind its content. */
export function FolderItemContainer({
  style = {},
  children,
  backgroundImageUrl,
  hiddenTitle,
  ...props
}: FolderItemContainerProps) {
  const { backgroundImage, ...containerStyle } = style;
  return (
    <Touchable
      {...props}
      style={containerStyle}
      accessible={false}
      accessibilityLabel={hiddenTitle}
    >
      {backgroundImageUrl && (
        <Image
          styleName="fill-parent"
          style={backgroundImage}
          source={resolveIconSource(backgroundImageUrl)}
        />
      )}
      {children}
      {hiddenTitle ? <View styleName="fill-parent" {...speakInside(hiddenTitle)} /> : null}
    </Touchable>
  );
}
