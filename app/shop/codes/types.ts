export type DiscountType = 'fixed' | 'percent';

/** What a code is worth. */
export interface CouponVerification {
  code: string;
  /** In minor units when "fixed". */
  discount: number;
  discountType: DiscountType;
  /** The SKUs that the code is limited to. */
  limitToPackages?: number[];
}

/** Why a code was refused. */
export interface CouponRefusal {
  code:
    | 'RESOURCE_NOT_FOUND'
    | 'RESOURCE_EXPIRED'
    | 'RESOURCE_ALREADY_USED'
    | 'PERMISSION_DENIED'
    | 'NEW_MEMBERS_ONLY'
    | 'NO_DISCOUNT';
  message: string;
}

/** The code with which a member invites others. */
export interface PersonalCoupon {
  code: string;
  referrals: Record<string, unknown>;
}
