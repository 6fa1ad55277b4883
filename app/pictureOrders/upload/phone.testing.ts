import { encryptMD5 } from '@/core/crypto/digest';
import { delay } from '@/core/device/delay';
import type { RouteParams } from '@/navigation/routes/params';
import { openDevice, type Storage } from '@/photoBooks/sync/device.testing';
import type { LocalPictureOrderPicture } from '../localOrders/types';
import type { PictureOrderPicture } from '../pictureorders/types';

/** The connection of all phones of a test. */
export const connection = {
  /** So many requests still get through. The last one has no answer. */
  requestsLeft: Number.POSITIVE_INFINITY,
  /** One of the next requests takes long. Resolves when it is on its way. */
  slowDown: (after: number) =>
    new Promise<void>((resolve) => {
      slow = { after, begins: resolve };
    }),
};
let slow = { after: -1, begins: () => {} };
const { fetch } = globalThis;
globalThis.fetch = async (...request) => {
  if (connection.requestsLeft === 0) throw new TypeError('There is no connection');
  connection.requestsLeft -= 1;
  const isLast = connection.requestsLeft === 0;
  slow.after -= 1;
  if (slow.after === -1) {
    slow.begins();
    await delay(400);
  }
  const answer = await fetch(...request);
  if (isLast) throw new TypeError('The connection is lost');
  return answer;
};

// Nothing here can draw.
const size = { width: 4000, height: 3000 };
window.Image = class {
  naturalWidth = size.width;
  naturalHeight = size.height;
} as typeof Image;

const loadOrders = () => ({
  ...(require('@/screens/MomentEdit/edits') as typeof import('@/screens/MomentEdit/edits')),
  ...(require('../localOrders/carryOver') as typeof import('../localOrders/carryOver')),
  ...(require('../localOrders/operations') as typeof import('../localOrders/operations')),
  ...(require('../orderNavigation') as typeof import('../orderNavigation')),
  ...(require('../orderUtils') as typeof import('../orderUtils')),
  ...(require('../pictureorders/operations') as typeof import('../pictureorders/operations')),
  ...(require('./references') as typeof import('./references')),
  ...(require('./sendOrder') as typeof import('./sendOrder')),
  ...(require('./unsentSlots') as typeof import('./unsentSlots')),
});

/** What a print is made of, as the service has it. */
export const printOf = ({ userPictureId = '', renderedRef = '' }: Partial<PictureOrderPicture>) =>
  `${userPictureId} ${renderedRef.replace(/^.*\/|\..*$/g, '')}`;

/** A phone of the member who is signed in, for one of their picture orders. */
export async function openPhone(orderId: string, storage?: Storage) {
  jest.doMock('@/platform/pictures', () => ({
    pictures: {
      size: async () => size,
      async change(from: string, _changes: object, to: string) {
        await device.contents.write(to, new Blob([(await device.contents.read(from))!, ' changed']));
        return size;
      },
    },
  }));
  // The sheet that shows an upload, without its pictures.
  jest.doMock('@/navigation/go', () => ({
    ...jest.requireActual('@/navigation/go'),
    go(name: string, params: RouteParams['UploadPictureOrderModal']) {
      if (name !== 'UploadPictureOrderModal') return;
      orders.uploadPlaceholderImagesForOrder(params).then(params.completedCallback, params.errorCallback);
    },
  }));
  const device = await openDevice(storage);
  const orders = loadOrders();
  const { store } = device;
  jest.spyOn(device.connectivity, 'isOffline').mockImplementation(() => connection.requestsLeft === 0);

  const order = () => store.getState().localOrders[orderId]!;
  /** In the words of `printOf`. */
  const printIn = (slot: Omit<LocalPictureOrderPicture, 'templateId'>) => {
    const photo = slot.userPicture ?? slot.placeholderImage;
    if (!photo) return printOf(slot);
    const crop = slot.renderedPicture;
    return `${orders.userPictureIdOf(photo, orderId)} ${crop ? encryptMD5(crop.uri) : ''}`;
  };

  return {
    ...device,
    ...orders,
    order,
    printIn,
    /** What the member sees in each slot. */
    shows: () =>
      Object.fromEntries(Object.entries(order().pictures).map(([id, slot]) => [id, printIn(slot)])),
    /** The set's screen opens, or is in front again. */
    async look() {
      await store.dispatch(orders.getPictureOrdersFromFirebaseByStatus('pending'));
      store.dispatch(orders.refillPlaceholders(orderId));
    },
    /** As the print button does it. */
    async bringPhotosUp() {
      const { order: localOrder, unsent: missingTemplates } = await orders.compareWithServer(orderId);
      await orders.uploadPlaceholderImagesForOrder({ localOrder, missingTemplates });
    },
  };
}
