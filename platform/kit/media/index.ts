export type { LinkKind } from './findLinks';
export { type GalleryImage, ImageGallery, type ImageGalleryProps } from './ImageGallery';
export { ImageGalleryOverlay, type ImageGalleryOverlayProps } from './ImageGalleryOverlay';
export { type LinkMatch, LinkText, type LinkTextProps } from './LinkText';
export { PdfView } from './PdfView';
export type { PdfViewProps } from './pdfTypes';
export { QrCode, type QrCodeProps } from './QrCode';
export { SwipeableRow, type SwipeableRowProps } from './SwipeableRow';
export { VideoPlayer, type VideoPlayerProps } from './VideoPlayer';
