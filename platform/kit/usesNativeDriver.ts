/** For `useNativeDriver`: browsers have no native side and warn when asked for it. */
export const usesNativeDriver: boolean = true;
