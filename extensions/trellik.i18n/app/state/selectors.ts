import { ext } from '../const';
import type { reducer } from './reducer';

type State = Record<string, any>;

export const getModuleState = (state: State): ReturnType<typeof reducer> | undefined =>
  state[ext()];

export const getSelectedLocale = (state: State): string | undefined =>
  getModuleState(state)?.selectedLocale;
