export { EmptyStateView, type EmptyStateViewProps } from './EmptyStateView';
export { Lightbox, type LightboxProps } from './Lightbox';
export { ModalLayer, type ModalLayerProps } from './ModalLayer';
export { NavigationBar, type NavigationBarProps } from './NavigationBar';
export { ProgressBar, type ProgressBarProps } from './ProgressBar';
