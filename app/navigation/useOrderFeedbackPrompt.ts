/*
 * Watches the notifications in the store and opens a modal through the app context for one pending
 * order at a time. The effect runs with each new list, so an order that stays pending can be asked
 * about again.
 */
import { useContext, useEffect } from 'react';
import { trackEvent } from '@/core/analytics/tracker';
import { AppContext } from '@/core/appContext/AppContext';
import { useAppSelector } from '@/core/store/hooks';
import { selectNotifications } from './notifications/slice';

/** Asks how the member liked an order, at each change that leaves the question open. */
export function useOrderFeedbackPrompt(): void {
  const { setDisplayModal } = useContext(AppContext);
  const notifications = useAppSelector(selectNotifications);
  useEffect(() => {
    // `filter` makes a new array, so sorting in place leaves the store's list untouched.
    const [first] = notifications
      .filter(({ topic, status }) => topic === 'order-feedback' && status === 'pending')
      .sort((one, other) => (one.id < other.id ? -1 : 1));
    if (!first) return;
    const data = { orderId: first.orderId ?? '', notificationId: first.id };
    trackEvent('order_feedback_modal_shown', data);
    setDisplayModal({ modal: 'order-feedback', data });
  }, [notifications, setDisplayModal]);
}
