/** Whether the member has closed the share sheet: nothing has failed. */
export const wasSharingCancelled = (error: unknown) =>
  (error as Error | undefined)?.message === 'User did not share';
