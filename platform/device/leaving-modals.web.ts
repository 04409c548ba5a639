/** Windows of browsers open over anything. */
export function noteLeavingModal(_duration: number): void {}
export const afterModals = async (): Promise<void> => {};
