// biome-ignore lint/style/noRestrictedImports: the type alone, which names a font without files
import type { FontFamily } from '~/shell/fonts';

/** What client.js holds; its comments tell the meaning of each. */
export interface ClientSettings {
  readonly name: string;
  readonly scheme: string;
  readonly applicationId: string;
  readonly appId: number;
  readonly version: string;
  readonly buildNumber: number;
  readonly fans: string;
  readonly languages: readonly [string, ...string[]];
  readonly fonts: readonly FontFamily[];
  readonly colors: Readonly<Record<'icon' | 'splash' | 'notification', string>>;
  readonly reasons: Readonly<Record<string, Reasons>>;
}

export interface Reasons {
  readonly calendar: string;
  readonly camera: string;
  readonly photos: string;
  readonly savedPhotos: string;
  readonly position: string;
  readonly motion: string;
  readonly tracking?: string;
}
