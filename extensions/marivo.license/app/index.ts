import { LicenseScreen } from './screens/LicenseScreen';

export const screens = { LicenseScreen };
