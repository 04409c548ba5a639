import { ext } from '../const';

export const getNavInitialized = (state: any): boolean =>
  state[ext()]?.navigationInitialized ?? false;
