export type FeedbackReason = 'not_received' | 'photo_quality' | 'wrong_photos' | 'damaged' | 'app_quality';

/** What went wrong, in the order in which it was ticked, and in the member's own words. */
export interface FeedbackDetails {
  reason: FeedbackReason[];
  comment: string;
}

export interface OrderRating extends Partial<FeedbackDetails> {
  orderId: string;
  /** 1 to 5. */
  rating: number;
}

export interface RatingRequest {
  orderId: string;
  /** The in-app notification that asks for the rating. */
  notificationId: string;
}
