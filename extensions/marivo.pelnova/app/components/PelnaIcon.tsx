import { connectStyle, Icon, Image, type Style } from '~/platform/kit';
import { ext } from '../const';
import { useAppIcon } from '../services/useAppIcon';

export interface PelnaIconProps {
  /** A picture that the client's settings may hold under this name. */
  iconName?: string;
  /** The picture when they don't: packaged with the app, or an address. */
  iconPath?: number | string;
  /** An icon of the kit's set when there is no picture at all. */
  defaultIcon?: string;
  color?: string;
  height?: number;
  /** 0: as wide as high. */
  width?: number;
}

const isPhoto = (picture: unknown) => typeof picture === 'string' && /\.jpe?g$/.test(picture);

function PelnaIconView({
  iconName,
  iconPath,
  defaultIcon = '',
  color = '',
  height = 24,
  width = 0,
  style: { imageIconStyle = {}, iconStyle },
}: PelnaIconProps & { style: Style }) {
  const picture = useAppIcon(iconName) ?? iconPath;
  if (picture !== undefined && picture !== null) {
    const { tintColor, ...plain } = imageIconStyle;
    const tint = color || (isPhoto(iconPath || picture) ? undefined : tintColor);
    return (
      <Image
        source={typeof picture === 'string' ? { uri: picture } : picture}
        style={{ ...plain, tintColor: tint, height, width: width || height }}
      />
    );
  }
  if (!defaultIcon) return null;
  return <Icon name={defaultIcon} style={color ? { ...iconStyle, color } : iconStyle} />;
}

/** An icon that a client can change in the backend's settings. */
export const PelnaIcon = connectStyle(ext('PelnaIcon'))(PelnaIconView);
