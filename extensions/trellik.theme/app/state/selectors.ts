import type { Style } from '~/platform/kit';
import { ext } from '../const';

export const getAppStyle = (state: any): Style => state[ext()].appStyle;
