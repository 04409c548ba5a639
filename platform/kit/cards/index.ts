export { Badge, type BadgeProps } from './Badge';
export { Card } from './Card';
export { Overlay } from './Overlay';
export { ShareButton, type ShareButtonProps } from './ShareButton';
export { Shimmer } from './Shimmer';
export { Tile, type TileProps } from './Tile';
