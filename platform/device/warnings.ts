import { LogBox } from 'react-native';

/** Keeps from developers a warning that this app has a reason to ignore. */
export const ignoreWarning = (beginning: string) => LogBox.ignoreLogs([beginning]);
