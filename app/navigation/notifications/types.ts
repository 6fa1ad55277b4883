export interface AppNotification {
  id: string;
  userId: string;
  /** "order-feedback" asks how the member liked an order. */
  topic: string;
  /** "pending" while unread. */
  status: 'pending' | 'fulfilled';
  createdAt: number;
  orderId?: string;
}
