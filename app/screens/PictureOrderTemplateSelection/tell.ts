import { trackEvent } from '@/core/analytics/tracker';
import { tellUploadFailure } from '@/pictureOrders/upload/tellUploadFailure';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { monitoring } from '@/platform/watchers';

/** The prints have not all reached the server. */
export function tell(error: unknown, orderId: string): void {
  if (error instanceof Abandoned) return;
  trackEvent('user_error', {
    screen: 'PictureOrderTemplateSelection',
    error_message: 'something went wrong with submission',
    orderId,
  });
  const { message } = error as Error;
  monitoring.breadcrumb({
    category: 'PictureOrderTemplateSelection',
    message: 'The picture order could not go on to its address',
    level: 'error',
    data: { orderId, message },
  });
  tellUploadFailure(error);
}
