export type { ActionSheetOptions } from './ActionSheet';
export {
  type ActionSheetProps,
  ActionSheetProvider,
  connectActionSheet,
  useActionSheet,
} from './ActionSheetProvider';
export { Alert } from './Alert';
export type { AlertButton, AlertOptions } from './alertTypes';
export { delayedAlert } from './delayedAlert';
export { Modal } from './Modal';
export { takeOpenLayers } from './openLayers';
export { ToastHost } from './ToastHost';
export { showToast } from './toast';
