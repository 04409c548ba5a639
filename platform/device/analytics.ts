import type { PostHog } from 'posthog-react-native';
import { os } from '../device/system';

export interface AnalyticsOptions {
  androidApiKey?: string;
  iosApiKey?: string;
  /** A return within this time continues the same usage session. */
  sessionSeconds: number;
  reportCrashes: boolean;
}

let client: Promise<PostHog> | undefined;

async function createClient(apiKey: string, options: AnalyticsOptions): Promise<PostHog> {
  // Loaded now, because it is a megabyte that most starts need late or never.
  const { PostHog } = await import('posthog-react-native');
  return new PostHog(apiKey, {
    host: process.env.EXPO_PUBLIC_ANALYTICS_HOST,
    sessionExpirationTimeSeconds: options.sessionSeconds,
    errorTracking: { autocapture: options.reportCrashes },
    disableGeoip: true,
    disableSurveys: true,
    disableRemoteConfig: true,
    preloadFeatureFlags: false,
    captureAppLifecycleEvents: false,
  });
}

/** Starts the service. Does nothing in a build without its address or a key for this system. */
export function build(options: AnalyticsOptions): void {
  const apiKey = os() === 'ios' ? options.iosApiKey : options.androidApiKey;
  if (client || !apiKey || !process.env.EXPO_PUBLIC_ANALYTICS_HOST) return;
  client = createClient(apiKey, options);
  client.catch((error) => console.warn('Usage analytics could not start', error));
}

/** Events before the start are dropped: the member may not have agreed to them yet. */
export function logEvent(name: string, parameters: Record<string, unknown> = {}): void {
  client?.then(
    (service) => service.capture(name, parameters as Parameters<PostHog['capture']>[1]),
    () => undefined,
  );
}
