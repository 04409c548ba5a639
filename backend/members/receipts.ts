/** A photo that the member keeps, or the receipt behind a purchase. */
export interface Receipt {
  id: string;
  image: string;
  created: string;
  /** Euros; photos don't have it. */
  total?: number;
}
