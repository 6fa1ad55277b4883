import { expect, type Page, test } from '@playwright/test';
import type { TestBackend } from '../backend/testing';
import { currentRoute, device, expectRoute } from './device';

/** Open from the start: there is no way to go there, and none back. */
const ALWAYS_OPEN = ['RootStackScreen', 'Home', 'Onboarding'];

const issue = { order: { orderId: 'gone', type: 'pictures', metadata: {} }, supportReason: 'wrong_photos' };

/** It goes on to the photo selector by itself. */
const GOES_ON = 'KdlProgrammePreparing';

/** What some screens cannot be without. */
const params: Record<string, object> = {
  WebViewScreen: { url: 'about:blank' },
  WebViewScreenModal: { url: 'about:blank' },
  PhotoViewer: { uri: 'about:blank' },
  MomentPreview: { source: { uri: 'about:blank' }, templateId: 'mini' },
  PhotoCropper: { photo: { uri: 'about:blank', width: 4, height: 3 } },
  PictureOrderTemplateSelection: { orderId: 'unknown' },
  PictureOrderPreview: { pictureOrderId: 'gone' },
  PictureOrderPrintAgainAddresses: { pictureOrderId: 'gone', productSKU: '200' },
  SelectProductCarousel_Modal: { pictureOrderId: 'gone', products: ['200'] },
  GiftMessage: { product: { key: '105', amount: { value: 2795, currency: 'EUR' } }, qty: 1 },
  CheckoutPaymentResult: { paymentResponse: { resultCode: 'Refused' } },
  PaymentResult: { resultCode: 'Refused' },
  OrderStatus: { orderId: 1 },
  OrderFeedback: { orderId: 'gone' },
  'photoBook-orderFeedback': { rating: 2, orderId: 'gone' },
  CancelOffer: { cancelReason: 'other' },
  PauseMembership: { pausedDuration: 30 },
  RedeemProductChoice: { code: 'GIFT' },
  RedeemCodeDiscountResult: { discount: 10, discountType: 'percent', products: [], couponCode: 'GIFT' },
  OrderResolution_OrderSelected: { pictureOrder: { orderId: 'gone' } },
  OrderResolution_SelectionChoice: issue,
  OrderResolution_ReasonSelectionChoice: issue,
  OrderResolution_NotReceived_AddressConfirmation: issue,
  OrderResolution_ReviewOriginalOrder: issue,
  OrderResolution_UploadInfo: issue,
  OrderResolution_Submission: issue,
  UploadPictureOrderModal: { localOrder: { orderId: 'gone', pictures: {} }, missingTemplates: [] },
};

/** What the screens of photo books are given. */
async function bookParams(backend: TestBackend): Promise<Record<string, object>> {
  const books = await backend.read<Record<string, { title: string }>>('tables/documents/storiesV2');
  const photoBookId = Object.keys(books).find((id) => books[id]?.title === 'INTO THE HILLS');
  const cover = { photoBookId, pageId: '', isCover: true };
  return {
    PhotoBooks: { photoBookId },
    'photoBook-details': { photoBookId },
    'photoBook-details-home': { photoBookId },
    'photoBook-details-editSpread': cover,
    'photoBook-details-editContents': cover,
    'photoBook-details-order': { photoBookId },
    'photoBook-details-checkout': { photoBookId },
    'photoBook-details-checkoutResult': { photoBookId, orderId: 1, resultCode: 'Refused' },
    'photoBook-addSpread': { photoBookId },
    'photoBook-deleteSpread': cover,
    KdlProgrammeName: { photoBookId },
    KdlProgrammeDOB: { photoBookId, name: 'Mila', title: "Mila's first year" },
  };
}

/** The routes of the signed-in app, ready to be walked. */
export async function signedInRoutes(page: Page, backend: TestBackend): Promise<string[][]> {
  const { signedIn } = await device<{ signedIn: string[][] }>(page, 'routes');
  Object.assign(params, await bookParams(backend));
  return signedIn.filter((path) => path.at(-1) !== GOES_ON);
}

/** Opens each route by name, in the stack that it lies in, looks around there, and goes back from it. */
export async function walk(page: Page, paths: string[][], look = async (_name = '') => {}): Promise<void> {
  const { name: first } = await currentRoute(page);
  for (const path of paths) {
    await test.step(path.join(' > '), async () => {
      const names = path.filter((name, depth) => depth === path.length - 1 || !ALWAYS_OPEN.includes(name));
      for (const name of names) await device(page, 'go', name, params[name]);
      await expectRoute(page, path.at(-1));
      const { title } = await currentRoute(page);
      if (title)
        await expect(page.getByRole('heading', { name: title, exact: true }).first()).toBeInViewport();
      await look(path.at(-1));
      // A page that is at work lets nobody go until that is done.
      const goBack = async () => {
        const { name } = await currentRoute(page);
        if (name !== first) await device(page, 'goBack');
        return name;
      };
      await expect.poll(goBack, { intervals: [20] }).toBe(first);
    });
  }
}
