import { isProduction } from '~/extensions/trellik.application/app/services/isProduction';
import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import { os } from '~/platform/device/system';
import { ext } from '../const';

const isProductionBuild = isProduction();

let held: { apiKey?: string } | undefined;

/** Only production builds with a key for this system report anything. The key is read once a run. */
export function isFlurryActive(state: unknown): boolean {
  if (!isProductionBuild) return false;
  held ??= { apiKey: getExtensionSettings(state, ext())[os()]?.apiKey };
  return Boolean(held.apiKey);
}
