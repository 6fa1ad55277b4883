import type { TestBackend } from '@/../backend/testing';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { getUserId } from '@/core/backend/memberId';
import { contents } from '@/platform/files/contents';
import type { LocalPicture } from '../localOrders/types';

/** A photo on this device, for tests. */
export async function takePhoto(name: string, content = `the photo ${name}`): Promise<LocalPicture> {
  const uri = `file:///var/documents/${name}`;
  await contents.write(uri, new Blob([content]));
  return { uri, identifier: name, album: 'Camera', width: 4000, height: 3000 };
}

let taken = 0;

export const takePhotos = (count: number) =>
  Promise.all(
    Array.from({ length: count }, () => {
      taken += 1;
      return takePhoto(`${taken}.jpg`);
    }),
  );

/** The member buys a set of ten prints. Resolves with the id of its order, which is open. */
export async function buySet(backend: TestBackend): Promise<string> {
  await backend.setWaits({ laterWork: 0 });
  const userAgent = { source: 'app' };
  const order = { userId: getUserId(), products: { 200: 1 }, countryCode: 'NL', userAgent };
  const { data } = await fotellaAPIRequest.createOrder(order);
  const paymentMethod = { type: 'visa' };
  await fotellaAPIRequest.onAdyenPaymentMethodSubmit({ orderId: String(data.id), paymentMethod });
  // Opens the set now, and lets what is sent wait for its printer.
  await backend.setWaits({ laterWork: 60_000 });
  return `${data.id}-200-1`;
}
