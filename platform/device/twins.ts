/**
 * Checks that the browser's file of each service offers what the phones' file
 * does. Callers are compiled against the phones' file only.
 */
type Twins<Phone, Browser extends Phone> =
  Exclude<keyof Browser, keyof Phone> extends never ? true : never;

export type CheckedTwins = [
  Twins<typeof import('./info'), typeof import('./info.web')>,
  Twins<typeof import('./links'), typeof import('./links.web')>,
  Twins<typeof import('./locale'), typeof import('./locale.web')>,
  Twins<typeof import('./network'), typeof import('./network.web')>,
  Twins<typeof import('./permissions'), typeof import('./permissions.web')>,
  Twins<typeof import('./secure-storage'), typeof import('./secure-storage.web')>,
  Twins<typeof import('./splash'), typeof import('./splash.web')>,
  Twins<typeof import('./system'), typeof import('./system.web')>,
  Twins<typeof import('./updates'), typeof import('./updates.web')>,
  Twins<typeof import('./uuid'), typeof import('./uuid.web')>,
];
