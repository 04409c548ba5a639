let queue: string[] = [];

/** The extensions that have to finish their start before the first screen is drawn. */
export const AppInitQueue = {
  addExtension(extension: string) {
    if (!queue.includes(extension)) queue.push(extension);
  },
  removeExtension(extension: string) {
    queue = queue.filter((member) => member !== extension);
  },
  getQueue: () => queue,
  /** No member has finished yet. */
  formatInitialReducerState: (): Record<string, boolean> =>
    Object.fromEntries(queue.map((extension) => [extension, false])),
};
