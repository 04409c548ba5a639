/** Reads an extension's part of the state, typed by the reducer that keeps it. */
export const sliceReader =
  <Reducer extends (...args: never[]) => unknown>(name: string) =>
  (state: unknown) =>
    (state as Record<string, ReturnType<Reducer>>)[name];
