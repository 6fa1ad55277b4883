import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import type { SlotWithId } from '@/pictureOrders/localOrders/groupSlots';
import { selectLocalPictureOrder } from '@/pictureOrders/localOrders/slice';
import { SlotPhoto } from '@/pictureOrders/views/SlotPhoto';
import { useSlotPicture } from '@/pictureOrders/views/useSlotPicture';
import { animationDriver } from '@/platform/animationDriver';

/** In degrees and points, from the lowest print to the uppermost. */
const places = [
  { turn: -12, shift: -74 },
  { turn: 11, shift: 74 },
  { turn: -2, shift: 0 },
];

/** Three of the prints that are on their way, dealt onto the table. */
export function PrintFan({ orderId }: { orderId: string }) {
  const order = useAppSelector((state) => selectLocalPictureOrder(state, orderId));
  const slots = order ? Object.entries(order.pictures).slice(0, places.length) : [];
  const [spread] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(spread, { toValue: 1, tension: 30, friction: 6, ...animationDriver }).start();
  }, [spread]);
  return (
    <View aria-hidden style={styles.table}>
      {slots.map(([id, slot], index) => {
        const { turn, shift } = places[index]!;
        const translateX = spread.interpolate({ inputRange: [0, 1], outputRange: [0, shift] });
        const rotate = spread.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${turn}deg`] });
        return (
          <Animated.View key={id} style={[styles.print, { transform: [{ translateX }, { rotate }] }]}>
            <Photo slot={{ ...slot, pictureOrderPictureId: id }} orderId={orderId} />
          </Animated.View>
        );
      })}
    </View>
  );
}

const Photo = ({ slot, orderId }: { slot: SlotWithId; orderId: string }) => (
  <SlotPhoto picture={useSlotPicture(slot, orderId)} style={styles.photo} />
);

const styles = StyleSheet.create({
  table: { height: 190, alignItems: 'center', justifyContent: 'center' },
  print: {
    position: 'absolute',
    padding: 6,
    backgroundColor: 'white',
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.25), 0 6px 16px rgba(0, 0, 0, 0.14)',
  },
  photo: { width: 132, height: 132 },
});
