import configuration from './config.json';
import type { ConfigurationDocument } from './document';

/** The built-in document, for callers that change it. */
export const copyConfiguration = (): ConfigurationDocument =>
  JSON.parse(JSON.stringify(configuration));
