/** What happens when a member enters or scans a coupon code. */
export interface Coupon {
  points?: number;
  /** The points count in this shop only. */
  shopId?: string;
  /** One stamp or point in this pool. */
  poolId?: string;
  /** Shown in place of the congratulation. */
  message?: string;
  refusal?: { code: string; wait?: number };
}

const refusedWith = (code: string, wait?: number): Coupon => ({
  refusal: { code: `COUPON_${code}`, wait },
});

export const coupons: Record<string, Coupon> = {
  BROT10: { points: 10 },
  FILIALE: { points: 5, shopId: '201' },
  AKTION: {
    points: 20,
    message: 'Heute gibt es zu jedem Laib ein Kipferl dazu. Zeig diese Nachricht an der Theke!',
  },
  STEMPEL: { poolId: '20' },
  TOPF: { poolId: '21' },
  NULL: {},
  SCHON: refusedWith('ALREADY_REDEEMED'),
  ALT: refusedWith('NOT_ACTIVE'),
  ABGELAUFEN: refusedWith('NOT_VALID'),
  LIMIT: refusedWith('THROTTLE_LIMIT_REACHED', 90061),
  KASSE1: refusedWith('BACKEND_FAULTY_CREDENTIALS'),
  KASSE2: refusedWith('BACKEND_FAILED_REQUEST'),
  KASSE3: refusedWith('BACKEND_FAULTY_CONFIG'),
  KASSE4: refusedWith('BACKEND_NO_MATCHING_BUNDLE'),
};
