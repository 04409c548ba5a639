/**
 * Multiplies numbers, or the whole numbers in a record, by one stored ratio. The ratio is 1 until
 * one of the methods that set it is called; these return the scaler, so `scale` can follow
 * directly. A transformer registered for a property name gets the value after scaling and has the
 * last word.
 */
interface Size {
  width: number;
  height: number;
}

type Transformer = (value: number) => number;

const round = (value: number) => Math.round(value * 100) / 100;

/** Brings sizes made for a reference screen to the size of the real one. */
export class Scaler {
  private resizeRatio = 1;
  private readonly transformers = new Map<string, Transformer>();

  addPropTransformer(name: string, transformer: Transformer) {
    this.transformers.set(name, transformer);
  }

  hasTransformer(name: string) {
    return this.transformers.has(name);
  }

  /**
   * Call it only after `hasTransformer` has said yes; for an unknown name it throws.
   */
  transform(name: string, value: number) {
    return this.transformers.get(name)!(value);
  }

  /** Shrinks to the tighter side, never enlarges. */
  resolveRatio(actual: Size, reference?: Size) {
    // Without a reference the earlier ratio stays. For 320 × 568 against 400 × 800 the sides give
    // 0.8 and 0.71, so the ratio is 0.71.
    if (reference) {
      const width = round(actual.width / reference.width);
      const height = round(actual.height / reference.height);
      this.resizeRatio = Math.min(width, height, 1);
    }
    return this;
  }

  /**
   * Unlike `resolveRatio` this can enlarge: a width of 750 against 375 gives 2.
   */
  resolveRatioByWidth(actual: Pick<Size, 'width'>, reference: Pick<Size, 'width'>) {
    return this.setRatio(round(actual.width / reference.width));
  }

  resolveRatioByHeight(actual: Pick<Size, 'height'>, reference: Pick<Size, 'height'>) {
    return this.setRatio(round(actual.height / reference.height));
  }

  setRatio(ratio: number) {
    this.resizeRatio = ratio;
    return this;
  }

  getRatio() {
    return this.resizeRatio;
  }

  scale(value: number): number;
  scale<T extends object>(value: T): T;
  scale(value: number | object) {
    return typeof value === 'number'
      ? round(value * this.resizeRatio)
      : this.scaleObjectValues(value);
  }

  /** Only whole numbers are sizes; fractions are shares and opacities. */
  scaleObjectValues<T extends object>(values: T): T {
    const scaled = Object.entries(values).map(([name, value]) => {
      // At a ratio of 0.75, 16 becomes 12, while 0.5, texts and nested records pass unchanged and
      // skip their transformer. The result is a new record.
      if (!Number.isSafeInteger(value)) return [name, value];
      const size = this.scale(value as number);
      return [name, this.hasTransformer(name) ? this.transform(name, size) : size];
    });
    return Object.fromEntries(scaled);
  }
}
