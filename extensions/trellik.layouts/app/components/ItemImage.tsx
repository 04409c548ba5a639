import type { ReactNode } from 'react';
import { ImageBackground, Overlay, type PictureSource, type StyleInput } from '~/platform/kit';

export interface OverlayProps {
  /** Lays something over the picture, such as the sign that it is a film. */
  hasOverlay?: boolean;
  overlayStyleName?: string;
  renderOverlayChild?: () => ReactNode;
}

interface Props extends OverlayProps {
  source?: PictureSource;
  styleName: string;
  style?: StyleInput;
}

/** The picture of a list's row. */
export const ItemImage = ({
  hasOverlay = false,
  overlayStyleName = '',
  renderOverlayChild,
  ...picture
}: Props) => (
  <ImageBackground {...picture}>
    {hasOverlay ? <Overlay styleName={overlayStyleName}>{renderOverlayChild?.()}</Overlay> : null}
  </ImageBackground>
);
