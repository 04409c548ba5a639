export interface KitDefaults {
  /** Whether texts and inputs follow the system's font size. */
  allowFontScaling?: boolean;
  /** Of the scroll view and both lists. */
  scrollIndicatorInsets?: { top?: number; right?: number; bottom?: number; left?: number };
}

/** What the kit's components take where a screen says nothing. */
export const kitDefaults: KitDefaults = {};

export const setKitDefaults = (defaults: KitDefaults): void => {
  Object.assign(kitDefaults, defaults);
};
