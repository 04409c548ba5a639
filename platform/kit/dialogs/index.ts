import { notYet, passThrough } from '../passThrough';

export const Modal = passThrough();
export const ToastHost = passThrough();
export const ActionSheetProvider = passThrough();
export const Alert: any = { alert: notYet };
export const showToast = notYet;
export const useActionSheet = notYet;
export const connectActionSheet = notYet;
