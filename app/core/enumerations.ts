// Values that the services and several areas exchange.

type ValueOf<Values> = Values[keyof Values];

export const HomeRegion = { EU: 'eu', US: 'us' } as const;
export type HomeRegion = ValueOf<typeof HomeRegion>;

/** The state of a photo book. */
export const IStoryStatus = {
  Pending: 'pending',
  Ready: 'ready',
  Closed: 'closed',
  Deleted: 'deleted',
} as const;
export type IStoryStatus = ValueOf<typeof IStoryStatus>;

export const IssueReasonEnum = {
  NEVER_RECEIVED_ORDER: 'never_received_order',
  WRONG_PHOTO_UPLOADED: 'wrong_photo_uploaded',
  WRONG_PHOTO_SENT: 'wrong_photo_sent',
  POOR_PHOTO_QUALITY: 'poor_photo_quality',
  DAMAGED_PHOTOS: 'damaged_photos',
  WRONG_COUPON_RECEIVED_RESEND: 'wrong_coupon_received_resend',
  WRONG_COUPON_RECEIVED_CONTACT_CUSTOMER: 'wrong_coupon_received_contact_customer',
} as const;
export type IssueReasonEnum = ValueOf<typeof IssueReasonEnum>;

export const IssueResolutionStatusEnum = {
  ORDER_BEING_REPRINTED: 'order_being_reprinted',
  ORDER_IN_PROGRESS: 'order_in_progress',
  CUSTOMER_SUPPORT: 'customer_support',
  ORDER_REOPEN: 'order_reopened',
} as const;
export type IssueResolutionStatusEnum = ValueOf<typeof IssueResolutionStatusEnum>;

export const DraftEditorType = { BITMAP: 'bitmap', PDF: 'pdf' } as const;
export type DraftEditorType = ValueOf<typeof DraftEditorType>;

export const DraftState = { EDITING: 'editing', ARCHIVED: 'archived' } as const;
export type DraftState = ValueOf<typeof DraftState>;

/** How far the production of a draft has come. */
export const DraftStatus = {
  PENDING: 'pending',
  OPEN: 'open',
  CLOSED: 'closed',
  REJECTED: 'rejected',
  IN_PRODUCTION: 'inProduction',
  HANDED_TO_SHIPPING: 'handedToShipping',
  DELIVERED: 'delivered',
} as const;
export type DraftStatus = ValueOf<typeof DraftStatus>;
