/**
 * Checks that the browser's file of each service offers what the phones' file
 * does. Callers are compiled against the phones' file only.
 */
type Twins<Phone, Browser extends Phone> =
  Exclude<keyof Browser, keyof Phone> extends never ? true : never;

/**
 * Works in the type checker alone: `typeof import` in a type loads no module. The constraint
 * `Browser extends Phone` makes an entry a compile error when the browser's file lacks an export
 * of the phones' file or has one of an unfit type. `Exclude` then leaves the names that only the
 * browser's file has: for `./text-size` both files export the same two, nothing is left, and the
 * entry is `true`; one more export in the browser's file would make it `never`. Exported types are
 * not part of `typeof import`, so they go unchecked. The list is kept by hand: a new pair of files
 * is compared only once it has an entry here.
 */
export type CheckedTwins = [
  Twins<typeof import('./analytics'), typeof import('./analytics.web')>,
  Twins<typeof import('./apple'), typeof import('./apple.web')>,
  Twins<typeof import('./bundled-files'), typeof import('./bundled-files.web')>,
  Twins<typeof import('./calendar'), typeof import('./calendar.web')>,
  Twins<typeof import('./calm'), typeof import('./calm.web')>,
  Twins<typeof import('./camera'), typeof import('./camera.web')>,
  Twins<typeof import('./clipboard'), typeof import('./clipboard.web')>,
  Twins<typeof import('./download'), typeof import('./download.web')>,
  Twins<typeof import('./errors'), typeof import('./errors.web')>,
  Twins<typeof import('./facebook'), typeof import('./facebook.web')>,
  Twins<typeof import('./google'), typeof import('./google.web')>,
  Twins<typeof import('./info'), typeof import('./info.web')>,
  Twins<typeof import('./leaving-modals'), typeof import('./leaving-modals.web')>,
  Twins<typeof import('./links'), typeof import('./links.web')>,
  Twins<typeof import('./locale'), typeof import('./locale.web')>,
  Twins<typeof import('./network'), typeof import('./network.web')>,
  Twins<typeof import('./notifications'), typeof import('./notifications.web')>,
  Twins<typeof import('./permissions'), typeof import('./permissions.web')>,
  Twins<typeof import('./position'), typeof import('./position.web')>,
  Twins<typeof import('./press-shield'), typeof import('./press-shield.web')>,
  Twins<typeof import('./push'), typeof import('./push.web')>,
  Twins<typeof import('./review'), typeof import('./review.web')>,
  Twins<typeof import('./secure-storage'), typeof import('./secure-storage.web')>,
  Twins<typeof import('./share'), typeof import('./share.web')>,
  Twins<typeof import('./splash'), typeof import('./splash.web')>,
  Twins<typeof import('./system'), typeof import('./system.web')>,
  Twins<typeof import('./text-size'), typeof import('./text-size.web')>,
  Twins<typeof import('./updates'), typeof import('./updates.web')>,
  Twins<typeof import('./uuid'), typeof import('./uuid.web')>,
  Twins<typeof import('./warnings'), typeof import('./warnings.web')>,
  Twins<typeof import('./web-pages'), typeof import('./web-pages.web')>,
];
