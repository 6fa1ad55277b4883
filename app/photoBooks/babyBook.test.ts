/*
 * Takes baby books of several lengths from their layouts to a paid order, against a test backend.
 * Each case builds and sends a book, compares the sizes and price on offer, then orders, pays and
 * reads the result back. All cases share the app's store and one backend, so books and orders of
 * earlier cases are still there and lookups go by id.
 */
import { startBackend, type TestBackend } from '@/../backend/testing';
import { setOwner } from '@/account/session/owner';
import { fotellaAPIRequest, photoBookService } from '@/core/backend/catalogue';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { createCart } from '@/shop/checkout/cart';
import { getProductsByCategory } from '@/shop/shop/operations';
import { getOrders } from '@/shop/shop/orders';
import { productsSelector, selectOrderHistory } from '@/shop/shop/selectors';
import { loadLayouts } from './layouts/operations';
import { selectTemplates } from './layouts/slice';
import { bookPrice, sizesFor } from './model/bookSizes';
import { createPageFromTemplate, createPhotoBookFromTemplate } from './model/building';
import { selectPhotoBookById } from './photoBooks/selectors';
import { photoBookChanged, photoBookPagesAdded } from './photoBooks/slice';
import { photoBookIsSent } from './sync/road';

const { dispatch, getState } = store;

let backend: TestBackend;
// The backend has to run before the requests below. The owner set here is the one that each new
// book is created for, and the layouts and products are loaded once for all cases.
beforeAll(async () => {
  backend = await startBackend();
  dispatch(setOwner((await auth.signInAnonymously()).uid));
  await dispatch(loadLayouts());
  await dispatch(getProductsByCategory());
});
afterAll(() => backend.stop());

/** On all its layouts by turns, with nothing in them. */
async function newBabyBook(spreads: number): Promise<string> {
  const layouts = selectTemplates(getState());
  const book = createPhotoBookFromTemplate(layouts, 'kinderloom', getState().owner.uid);
  const ofBabies = Object.values(layouts).filter(
    ({ category, type }) => category === 'kinderloom' && type === 'page',
  );
  // The book enters the store before its pages, which are added under its id.
  dispatch(photoBookChanged(book));
  // Each layout serves for one page at most, so a case needs at least as many matching layouts as
  // it has spreads.
  const pages = ofBabies.slice(0, spreads).map(createPageFromTemplate);
  dispatch(photoBookPagesAdded({ photoBookId: book.id, pages }));
  // The order names the book by its id alone, so the book is sent before the id is handed out.
  await photoBookIsSent(book.id);
  return book.id;
}

// The length decides which sizes are offered: 9 spreads come in '604' only, 12 in all three, and
// 35 no longer in '604'. The last price is 4995 + 4370 = 9365.
test.each([
  [9, '604', ['604'], 1495],
  [12, '603', ['603', '604', '605'], 3495],
  [35, '605', ['603', '605'], 4995 + 46 * 95],
])(
  'a baby book of %i spreads is printed as %s, at the price that the member saw',
  async (spreads, sku, sizes, price) => {
    const id = await newBabyBook(spreads);
    const book = selectPhotoBookById(getState(), id)!;
    const offered = sizesFor(book, productsSelector(getState()));
    expect(offered.map(({ key }) => key)).toEqual(sizes);
    const product = offered.find(({ key }) => key === sku)!;
    expect(bookPrice(book, product, productsSelector(getState()))).toBe(price);

    const { operations, state } = createCart({
      configuration: { countryCode: 'NL' },
      environment: { returnUrl: 'fotella://' },
    } as Parameters<typeof createCart>[0]);
    await operations.orderPhotoBook({ photoBookId: id, product, units: 1, sizes });
    // Made a string, as is the id in the history below, so the two match whether they come as
    // numbers or text. Without a pending order this is 'undefined', no order is found and the test
    // fails.
    const orderId = String(state().pendingOrder?.id);
    await fotellaAPIRequest.onAdyenPaymentMethodSubmit({ orderId, paymentMethod: { type: 'visa' } });
    // Loaded after the payment, since the order is expected to be 'fulfilled' already.
    await dispatch(getOrders());
    const order = selectOrderHistory(getState()).find((one) => String(one.id) === orderId);
    expect(order).toMatchObject({ totalPreDiscount: price, metadata: { storyId: id }, status: 'fulfilled' });
    expect(order?.products[0]).toMatchObject({ sku, units: 1 });
    // The book itself must be closed on the backend once it is ordered.
    expect(await photoBookService.getPhotoBookById(id)).toMatchObject({ status: 'closed' });
  },
);
