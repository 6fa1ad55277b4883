import { PrimaryText } from '@/components/Text/PrimaryText';
import { useAppSelector } from '@/core/store/hooks';
import { getMonthLabelForDate } from '@/core/texts/monthNames';
import { useTexts } from '@/core/texts/useTexts';
import { selectPictureOrder } from '@/pictureOrders/pictureorders/slice';

/** The order's own name, or the month of its set. */
export function NavigationPictureOrderTitle({ pictureOrderId }: { pictureOrderId?: string }) {
  useTexts();
  const order = useAppSelector((state) => selectPictureOrder(state, pictureOrderId));
  if (!order) return null;
  return (
    <PrimaryText type="title" accessibilityRole="header" numberOfLines={1}>
      {order.metadata?.name || getMonthLabelForDate(new Date(order.createdAt)).toUpperCase()}
    </PrimaryText>
  );
}
