import { build, logEvent } from '~/platform/device/analytics';

/** The usage-analytics service. What is logged before it may start is dropped. */
export const Flurry = { build, logEvent };
