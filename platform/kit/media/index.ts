import { passThrough } from '../passThrough';

export const QrCode = passThrough();
export const PdfView = passThrough();
export const VideoPlayer = passThrough();
export const ImageGallery = passThrough();
export const ImageGalleryOverlay = passThrough();
export const SwipeableRow = passThrough();
export const LinkText = passThrough();
