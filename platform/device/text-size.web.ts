/*
 * Reads the text size from the simulated device's information, 1 when none is set.
 */
import { device } from '../device/simulated-device';

export const getTextSize = (): number => Number(device.state.info.fontScale ?? 1);

/**
 * Here the app enlarges its texts by the whole scale itself; the phones' file answers 1.
 */
export const getOwnTextScale = getTextSize;
