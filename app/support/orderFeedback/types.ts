export type FeedbackReason = 'not_received' | 'photo_quality' | 'wrong_photos' | 'damaged' | 'app_quality';

export interface OrderRating {
  orderId: string;
  /** 1 to 5. */
  rating: number;
  reason?: FeedbackReason[];
  comment?: string;
}
