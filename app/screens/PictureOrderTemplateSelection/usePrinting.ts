import { trackEvent } from '@/core/analytics/tracker';
import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { useStillHere } from '@/core/useStillHere';
import { clearUploadErrors } from '@/media/uploader/slice';
import { go } from '@/navigation/go';
import { compareWithServer } from '@/pictureOrders/upload/unsentSlots';
import { tell } from './tell';

/** Another device may change the order meanwhile. */
const ROUNDS = 2;

type Comparison = Awaited<ReturnType<typeof compareWithServer>>;

/** Brings photos to the server while a sheet shows how far they are. */
const upload = ({ order, unsent }: Comparison) =>
  new Promise<void>((resolve, reject) =>
    go('UploadPictureOrderModal', {
      localOrder: order,
      missingTemplates: unsent,
      completedCallback: resolve,
      errorCallback: reject,
    }),
  );

async function bringToServer(orderId: string, compare: () => Promise<Comparison>): Promise<void> {
  let state = await compare();
  const totalPicturesCount = Object.keys(state.order.pictures).length;
  trackEvent('print_photo_set', {
    prefilledSelectionCount: state.unsent.length,
    totalPicturesCount,
    manualSelectionCount: totalPicturesCount - state.unsent.length,
    orderId,
  });
  for (let round = 0; state.unsent.length > 0; round += 1) {
    if (round === ROUNDS) throw new Error(`The picture order ${orderId} keeps changing`);
    await upload(state);
    state = await compare();
  }
}

/** Makes sure that the server would print what is shown, and goes on to the address. */
export function usePrinting(orderId: string): [isPrinting: boolean, print: () => void] {
  const [isPrinting, run] = useSingleRun();
  const ensureStillHere = useStillHere();
  const compare = async () => {
    const comparison = await compareWithServer(orderId);
    ensureStillHere();
    return comparison;
  };
  const print = async () => {
    try {
      await bringToServer(orderId, compare);
      trackEvent('size_selection_next', { orderId });
      go('OrderAddresses', { title: translate('app_screens:OrderAddresses_title') });
    } catch (error) {
      store.dispatch(clearUploadErrors(orderId));
      tell(error, orderId);
    }
  };
  return [isPrinting, () => run(print)];
}
