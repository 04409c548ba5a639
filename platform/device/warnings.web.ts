/** Browsers have only the console. */
export function ignoreWarning(beginning: string) {
  const { warn } = console;
  console.warn = (...args) => {
    if (!String(args[0]).startsWith(beginning)) warn(...args);
  };
}
