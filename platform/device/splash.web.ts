export const holdSplash = async () => {};
export const hideSplash = async () => {};
