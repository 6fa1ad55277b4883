import { useRef, useState } from 'react';
import { errorToast } from '@/components/toasts/failures';
import { trackEvent } from '@/core/analytics/tracker';
import { hasNoAnswer } from '@/core/backend/ServiceError';
import { delay } from '@/core/device/delay';
import { IStoryStatus } from '@/core/enumerations';
import { store } from '@/core/store';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { useStillHere } from '@/core/useStillHere';
import { go } from '@/navigation/go';
import { sizesFor, usualSize } from '@/photoBooks/model/bookSizes';
import { isPhotoBookCoverComplete } from '@/photoBooks/model/missingElements';
import { selectPhotoBookById } from '@/photoBooks/photoBooks/selectors';
import { photosArePlaced } from '@/photoBooks/photos/placing';
import { verifyPhotoBook } from '@/photoBooks/sync/verification';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { dialogs } from '@/platform/dialogs';
import { useCheckoutContext } from '@/shop/checkout/CheckoutContext';
import { productsSelector } from '@/shop/shop/selectors';

/** What the member has said yes to. */
interface Accepted {
  missingContent?: boolean;
  incompleteCover?: boolean;
}

/** The sheet of the cover goes first. */
const AFTER_SHEET = 500;

function askAboutMissingContent(onConfirm: () => void): void {
  const text = (name: string) => translate(`app_photobooks:PhotoBookMissingContent.alert.${name}`);
  dialogs.alert(
    text('title'),
    text('message'),
    [
      { text: text('cancel'), style: 'cancel' },
      { text: text('confirm'), onPress: onConfirm },
    ],
    { cancelable: true },
  );
}

/** From the order button to the cart: the cover, what the service says of the book, and the size. */
export function useOrdering(photoBookId: string) {
  const cart = useCheckoutContext();
  const ensureStillHere = useStillHere();
  const [isVerifying, run] = useSingleRun();
  const [marked, setMarked] = useState<string[]>([]);
  const [isCoverRefused, setCoverRefused] = useState(false);
  const [errorCode, setErrorCode] = useState<string>();
  const hasAcceptedCover = useRef(false);
  const current = () => selectPhotoBookById(store.getState(), photoBookId);

  async function putIntoCart(): Promise<void> {
    trackEvent('order_book_selected', { photoBookId });
    trackEvent('view_cart', { photoBookId });
    const photoBook = current();
    const products = productsSelector(store.getState());
    const product = photoBook && usualSize(photoBook, products);
    if (!product) throw new Error(translate('app_photobooks:NoSize.message'));
    const sizes = sizesFor(photoBook, products).map(({ key }) => key);
    const hasReplaced = await cart.orderPhotoBook({ photoBookId, product, units: 1, sizes });
    ensureStillHere();
    if (hasReplaced) errorToast(translate('app_photobooks:OtherBookLeftCart.message'));
    go('photoBook-details-checkout', { photoBookId });
  }

  async function verify(skipContentValidation: boolean): Promise<void> {
    setMarked([]);
    await photosArePlaced();
    try {
      const { verified, data } = await verifyPhotoBook({ photoBookId, skipContentValidation }).finally(
        ensureStillHere,
      );
      if (verified) {
        await putIntoCart().catch(tellFailure);
        return;
      }
      trackEvent('photo_book_error_modal', { photoBookId });
      setMarked(Object.keys(data?.errorData ?? {}));
      setErrorCode(data?.code ?? '');
    } catch (error) {
      if (error instanceof Abandoned || hasNoAnswer(error)) tellFailure(error);
      else setErrorCode('');
    }
  }

  function order(accepted: Accepted = {}): void {
    const photoBook = current();
    // What was printed once can be printed again.
    const isClosed = photoBook?.status === IStoryStatus.Closed;
    if (accepted.incompleteCover) hasAcceptedCover.current = true;
    if (marked.length > 0 && !accepted.missingContent) {
      askAboutMissingContent(() => order({ ...accepted, missingContent: true }));
    } else if (isClosed || hasAcceptedCover.current || isPhotoBookCoverComplete(photoBook?.pdfCover)) {
      run(() => verify(isClosed || accepted.missingContent === true));
    } else setCoverRefused(true);
  }

  return {
    order: () => order(),
    isVerifying,
    marked,
    /** The member has seen what is wrong there. */
    unmark: (pageId: string) => setMarked(marked.filter((id) => id !== pageId)),
    isCoverRefused,
    closeCoverSheet: () => setCoverRefused(false),
    async orderCoverAnyways() {
      trackEvent('incomplete_cover_order_anyways', { photoBookId });
      setCoverRefused(false);
      await delay(AFTER_SHEET);
      order({ incompleteCover: true });
    },
    /** Why the book cannot be ordered; undefined while nothing is wrong. */
    errorCode,
    closeErrors: () => setErrorCode(undefined),
  };
}
