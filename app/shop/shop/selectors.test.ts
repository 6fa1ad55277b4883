import { rootReducer } from '@/core/store/rootReducer';
import type { RootState } from '@/core/store/types';
import { checkForAlbumProducts } from './albumProducts';
import { shopProductsAndCategorySelectorUpdated } from './homeShopSections';
import { orderHistorySelector, variantsForProductSelector } from './selectors';
import { orderHistoryLoaded, setCategoriesAndProducts, setOrderHistory } from './slice';
import type { CheckoutOrder, FormattedProduct, FormattedProducts, ProductCategory } from './types';

const product = (key: string, type: string, price: number) =>
  ({ key, type, price, activeCountry: true }) as FormattedProduct;

const products: FormattedProducts = Object.fromEntries(
  [
    product('2', 'subscription', 995),
    product('3', 'subscription', 11450),
    product('7', 'subscription', 9900),
    product('9', 'subscription', 16900),
    product('105', 'coupon', 2795),
    product('115', 'coupon', 4795),
    product('603', 'album', 3495),
  ].map((one) => [one.key, one]),
);
const categories = { album: {}, coupon: {}, subscription: {} } as unknown as Record<string, ProductCategory>;

const keysOf = (list: FormattedProduct[]) => list.map(({ key }) => key);

test.each([
  ['7', ['2', '7', '3']],
  ['603', ['603']],
  ['0', []],
])('the variants of %s are those of its group, the cheapest first', (key, variants) => {
  const state = rootReducer(undefined, setCategoriesAndProducts(categories, products));
  expect(keysOf(variantsForProductSelector(state, key))).toEqual(variants);
});

test('the home page shows picked products or whole categories, in the order that it asks for', () => {
  const order = ['wall', 'album', 'subscription', 'coupon'];
  const sections = shopProductsAndCategorySelectorUpdated(products, categories, ['subscription'], order);
  expect(sections.map(({ title, data }) => [title, keysOf(data)])).toEqual([
    ['album', ['603']],
    ['coupon', ['105', '115']],
  ]);
});

test.each([
  [['album', 'album-pages'], true],
  [['album', 'wall'], false],
  [['album-pages'], false],
  [[], false],
])('%j are photo books: %s', (types, expected) => {
  expect(checkForAlbumProducts(types.map((type) => ({ type })))).toBe(expected);
});

describe('order history', () => {
  const order = (id: number, changes: object = {}) =>
    ({
      id,
      status: 'fulfilled',
      products: [{}],
      userAgent: { source: 'fotella-ios' },
      ...changes,
    }) as CheckoutOrder;
  const reduce = (...actions: Parameters<typeof rootReducer>[1][]) =>
    actions.reduce<RootState | undefined>(rootReducer, undefined)!;

  test('shows what was bought here, the newest first', () => {
    const favourites = { source: 'favourites-app' };
    const state = reduce(
      orderHistoryLoaded([
        order(1),
        order(2, { status: 'pending' }),
        order(3, { products: [] }),
        order(4, { userAgent: favourites, metadata: { platform: 'favourites' } }),
        order(5, { userAgent: favourites }),
        order(6, { products: [{ sku: '603', units: 0 }] as CheckoutOrder['products'] }),
      ]),
    );
    expect(orderHistorySelector(state).map(({ id }) => id)).toEqual([5, 1]);
  });

  test('takes a changed order in the place of the old one', () => {
    const state = reduce(
      orderHistoryLoaded([order(1, { currency: 'EUR' }), order(2)]),
      setOrderHistory(order(1, { status: 'rejected' })),
      setOrderHistory(order(3)),
    );
    expect(state.shop.orderHistory).toMatchObject([
      { id: 1, currency: 'EUR', status: 'rejected' },
      { id: 2 },
      { id: 3 },
    ]);
  });
});
