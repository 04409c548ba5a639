import type { ReactNode } from 'react';
import { resolveIconSource } from '~/extensions/trellik.theme/app/services/resolveIconSource';
import { Image, type Style, Touchable } from '~/platform/kit';

interface FolderItemContainerProps {
  /** The entry `backgroundImage` is the image's, the rest the container's. */
  style?: Style;
  styleName?: string;
  backgroundImageUrl?: string;
  onPress?: () => void;
  children?: ReactNode;
}

/** The pressable area of a folder's item, with a picture behind its content. */
export function FolderItemContainer({
  style = {},
  children,
  backgroundImageUrl,
  ...props
}: FolderItemContainerProps) {
  const { backgroundImage, ...containerStyle } = style;
  return (
    <Touchable {...props} style={containerStyle} accessible={false}>
      {backgroundImageUrl && (
        <Image
          styleName="fill-parent"
          style={backgroundImage}
          source={resolveIconSource(backgroundImageUrl)}
        />
      )}
      {children}
    </Touchable>
  );
}
