/*
 * Reports events to Flurry and Firebase, each only if its extension is there, so that callers need
 * not know which is installed. A reward view goes to both, independently of each other.
 */
import { isProduction } from '~/extensions/trellik.application/app/services/isProduction';
import { getExtension, hasExtension } from '~/extensions/trellik.state/app/getExtension';

const FIREBASE_ANALYTICS = 'marivo.firebase-analytics';
const FLURRY = 'trellik.flurry-analytics';

interface FlurryService {
  logEvent(name: string, parameters: object): void;
}

interface FirebaseAnalytics {
  sendLogEvent(name: string, parameters: object): void;
}

/**
 * Kept once found. Until then each call looks again, and outside production it stays undefined.
 */
let flurry: FlurryService | undefined;

function getFlurry() {
  if (!flurry && isProduction() && hasExtension(FLURRY)) {
    flurry = getExtension(FLURRY)?.Flurry as FlurryService | undefined;
  }
  return flurry;
}

/**
 * A missing extension or a thrown error ends in a console message, which lets
 * dispatchRewardViewEvent call this without awaiting it.
 */
export async function logFirebaseAnalytics(name: string, parameters: object) {
  const analytics = getExtension(FIREBASE_ANALYTICS) as FirebaseAnalytics | undefined;
  if (!analytics) {
    console.debug('marivo.firebase is not available');
    return;
  }
  try {
    analytics.sendLogEvent(name, parameters);
  } catch (error) {
    console.warn(`The event "${name}" could not be logged`, error);
  }
}

/** A member looks at a reward. */
export function dispatchRewardViewEvent(id: string | number, name: string) {
  const service = getFlurry();
  if (service) {
    console.debug(`dispatching Flurry Reward view event: ${id} -> ${name}`);
    service.logEvent('Reward view', { id, name });
  }
  logFirebaseAnalytics('reward_view', { id, name });
}

export async function enableDataCollection() {
  // The extension may be absent or lack this function; in both cases nothing happens.
  const toggle = getExtension(FIREBASE_ANALYTICS)?.toggleFirebaseAnalytics;
  if (typeof toggle === 'function') toggle();
}
