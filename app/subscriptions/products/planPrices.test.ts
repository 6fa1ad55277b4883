import type { CouponPackages } from '@/shop/codes/couponPackages';
import type { FormattedProduct } from '@/shop/shop/types';
import { offerForPlans, planPrices } from './planPrices';

const monthly = { key: '2', price: 99 } as FormattedProduct;
const yearly = { key: '7', price: 900, priceMonthly: 99 } as FormattedProduct;
const album = { key: '604', price: 1495 } as FormattedProduct;

const code = (
  discount: number,
  products: FormattedProduct[],
  discountType: CouponPackages['discountType'] = 'fixed',
): CouponPackages => ({ discount, discountType, products });

const plainMonth = { price: 99 };
const plainYear = { price: 900, perMonth: 75, savings: 288 };

test.each([
  ['no code', null, plainMonth, plainYear],
  [
    'a code that is worth more than a month',
    code(100, [monthly, yearly]),
    { price: 0, fullPrice: 99 },
    { price: 800, fullPrice: 900, perMonth: 66, savings: 388 },
  ],
  ['a code for the monthly plan alone', code(50, [monthly]), { price: 49, fullPrice: 99 }, plainYear],
  [
    'a code that pays the year',
    code(900, [yearly]),
    plainMonth,
    { price: 0, fullPrice: 900, perMonth: 0, savings: 1188 },
  ],
  [
    'a share off',
    code(10, [monthly, yearly], 'percent'),
    { price: 89, fullPrice: 99 },
    { price: 810, fullPrice: 900, perMonth: 67, savings: 378 },
  ],
  ['a code that is worth nothing', code(0, [monthly, yearly]), plainMonth, plainYear],
  ['a code for books', code(100, [album]), plainMonth, plainYear],
])('%s', (_, offer, month, year) => {
  expect(planPrices(monthly, yearly, offerForPlans(offer))).toEqual({ monthly: month, yearly: year });
});
