import { trackEvent } from '@/core/analytics/tracker';
import { store } from '@/core/store';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { clearUploadErrors } from '@/media/uploader/slice';
import { go } from '@/navigation/go';
import { compareWithServer, showUpload, tellUploadFailure } from '@/pictureOrders/upload/showUpload';
import { monitoring } from '@/platform/watchers';

/** Another device may change the order meanwhile. */
const ROUNDS = 2;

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
    await showUpload(state);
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
  tellUploadFailure(error);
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
