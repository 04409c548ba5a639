import { passThrough } from '../passThrough';

export const EmptyStateView = passThrough();
export const ProgressBar = passThrough();
export const NavigationBar = passThrough();
export const ModalLayer = passThrough();
export const Lightbox = passThrough();
