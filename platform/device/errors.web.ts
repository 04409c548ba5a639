/** Browsers go on by themselves. */
export const goOnAfterErrors = () => {};
