import type { IssueReasonEnum, IssueResolutionStatusEnum } from '@/core/enumerations';

/** What went wrong with an order that was sent. */
export interface SupportIssue {
  /** "wrong_photos" for an order whose photos cannot be looked at. */
  reason: IssueReasonEnum | 'wrong_photos';
  fulfillmentID: string;
  metadata: {
    addressId?: string;
    /** Where a photo of the problem lies in the file storage. */
    photo?: string;
    feedback?: string;
  };
}

/** What the backend does about it. */
export interface IssueResolution {
  resolutionStatus: IssueResolutionStatusEnum;
  /** With "order_in_progress": when the order was shipped, and how long to wait for it. */
  metadata?: { daysToWait: number; fulfilledAt?: number };
}

/** An order as the order-issue flow hands it from screen to screen. */
export interface SupportOrder {
  orderId: string;
  fulfillmentOrderId?: string;
  /** "pictures", "album", "coupon", "product", "subscription" or another kind. */
  type: string;
  status: string;
  packageId: string;
  addressId?: string;
  metadata: { message?: string; printId?: string; storyBookId?: string; link?: string };
}

export interface IssueSoFar {
  order: SupportOrder;
  supportReason: IssueReasonEnum | 'wrong_photos';
  addressId?: string;
  photoPath?: string;
  feedback?: string;
}
