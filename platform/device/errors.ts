/**
 * From now on an error that nobody has caught is only reported, as in a browser. Phones would end
 * the app. Not for its start: there, errors take a broken update back.
 */
export function goOnAfterErrors() {
  const report = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error) => report(error, false));
}
