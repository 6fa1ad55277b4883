import { trackEvent } from '@/core/analytics/tracker';
import { failureText } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { clearUploadErrors } from '@/media/uploader/slice';
import { go } from '@/navigation/go';
import { selectLocalPictureOrder } from '@/pictureOrders/localOrders/slice';
import { readPictureOrder } from '@/pictureOrders/pictureorders/operations';
import { SlotsNotSentError } from '@/pictureOrders/upload/sendOrder';
import { unsentSlots } from '@/pictureOrders/upload/unsentSlots';
import { dialogs } from '@/platform/dialogs';
import { monitoring } from '@/platform/watchers';

/** Another device may change the order meanwhile. */
const ROUNDS = 2;

/** The slots that the server would print otherwise than they are shown here, out of all. */
async function compareWithServer(orderId: string) {
  const order = selectLocalPictureOrder(store.getState(), orderId);
  const there = await readPictureOrder(orderId);
  const total = Object.keys(there.pictures ?? {}).length;
  if (!order || total === 0) throw new Error(`The picture order ${orderId} has no slots`);
  return { order, total, unsent: unsentSlots(order, there) };
}

/** Brings photos to the server while a sheet shows how far they are. */
const upload = ({ order, unsent }: Awaited<ReturnType<typeof compareWithServer>>) =>
  new Promise<void>((resolve, reject) =>
    go('UploadPictureOrderModal', {
      localOrder: order,
      missingTemplates: unsent,
      completedCallback: resolve,
      errorCallback: reject,
    }),
  );

async function bringToServer(orderId: string): Promise<void> {
  let state = await compareWithServer(orderId);
  trackEvent('print_photo_set', {
    prefilledSelectionCount: state.unsent.length,
    totalPicturesCount: state.total,
    manualSelectionCount: state.total - state.unsent.length,
    orderId,
  });
  for (let round = 0; state.unsent.length > 0; round += 1) {
    if (round === ROUNDS) throw new Error(`The picture order ${orderId} keeps changing`);
    await upload(state);
    state = await compareWithServer(orderId);
  }
}

function tell(error: unknown, orderId: string): void {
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
  if (error instanceof SlotsNotSentError) {
    const reason = error.emptied.length > 0 ? 'gone' : 'kept';
    dialogs.alert(
      translate('app_screens:SizeSelection.uploadFailed.title'),
      translate(`app_screens:SizeSelection.uploadFailed.${reason}`),
    );
  } else {
    dialogs.alert(translate('app_error:something_went_wrong_title'), failureText(error));
  }
}

/** Makes sure that the server would print what is shown, and goes on to the address. */
export function usePrinting(orderId: string): [isPrinting: boolean, print: () => void] {
  const [isPrinting, run] = useSingleRun();
  const print = async () => {
    try {
      await bringToServer(orderId);
      trackEvent('size_selection_next', { orderId });
      go('OrderAddresses', { title: translate('app_screens:OrderAddresses_title') });
    } catch (error) {
      store.dispatch(clearUploadErrors(orderId));
      tell(error, orderId);
    }
  };
  return [isPrinting, () => run(print)];
}
