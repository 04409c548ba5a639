import { readLabel } from '../texts/readLabel';
import type { PlatformMarkerProps } from './mapTypes';

type Names = Pick<PlatformMarkerProps, 'title' | 'description' | 'accessibilityLabel'>;

/** What a place is called; screen readers say its title, if there is nothing else. */
export function readNames(marker: Names): Names {
  const title = readLabel(marker.title);
  const description = readLabel(marker.description);
  return { title, description, accessibilityLabel: readLabel(marker.accessibilityLabel) ?? title };
}
