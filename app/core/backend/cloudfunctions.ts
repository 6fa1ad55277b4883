import { realtimeDb } from '@/platform/realtimeDb';
import type { PaymentSession } from '@/shop/payments/types';
import type { Subscription } from '@/subscriptions/subscription/types';
import { fotellaAPIRequest } from './catalogue';
import { getUserId } from './memberId';
import { sendOnce, sendUntilAnswered } from './request';
import { FOTELLA_API_PATH, FOTELLA_PAYMENTS_PATH } from './services';

/** Everything that the payment sheet needs for an order. An order has one open session: asking again is safe. */
const initiateCheckout = async (body: { orderId: number; returnUrl: string }) =>
  (await sendUntilAnswered<PaymentSession>('POST', `${FOTELLA_PAYMENTS_PATH()}/checkout/session`, body)).data;

/** The subscription as it stands; an empty record when nobody is signed in or the read fails. */
async function getFirebaseUserSubscription(): Promise<Partial<Subscription> | null> {
  const userId = getUserId();
  if (!userId) return {};
  return realtimeDb.once(`Subscriptions/${userId}`).then(
    (value) => value as Subscription | null,
    () => ({}),
  );
}

/** Makes a photo book of the photos that another program lists at `jsonUrl`. */
const createAutoBook = ({ jsonUrl, model = 'photomyne' }: { jsonUrl: string; model?: string }) =>
  sendOnce('POST', `${FOTELLA_API_PATH()}/autobooks`, { model, userId: getUserId(), jsonUrl });

/** The inbox without the photos of auto-books. */
const getSharedPhotos = async () =>
  (await fotellaAPIRequest.getSharedPhotos()).filter(({ source }) => source === 'user');

const { deleteSelectedPhotos } = fotellaAPIRequest;

/** Everything that the app asks of its backend. */
export const cloudfunctions = {
  fotellaAPIRequest,
  v3: {
    AutoBooks: { createAutoBook },
    CheckoutAPI: { initiateCheckout },
    Storage: { getSharedPhotos, deleteSelectedPhotos },
    Subscriptions: { getFirebaseUserSubscription },
  },
};
