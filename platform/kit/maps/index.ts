import { passThrough } from '../passThrough';

export const PlatformMap = passThrough();
export const PlatformMarker = passThrough();
export const ClusteringMap = passThrough();
