import { getRouteParams } from '../services/navigation';
import type { ScreenComponent, ScreenProps } from '../types';
import { ContentUnavailable } from './ContentUnavailable';

/** For a screen that draws the record it is opened with; a link can name it without one. */
export const needsRecord = (param: string, Screen: ScreenComponent): ScreenComponent =>
  function ScreenWithRecord(props: ScreenProps) {
    const record = getRouteParams(props)[param];
    const isGiven = typeof record === 'object' && record !== null;
    return isGiven ? <Screen {...props} /> : <ContentUnavailable />;
  };
