import type { CouponVerification } from '../../app/shop/codes/types';
import type { CheckoutOrder, CheckoutOrderMetadata, CheckoutOrderProduct } from '../../app/shop/shop/types';
import { refuse } from '../requests';
import { forCountry, products } from './products';

type Totals = Pick<
  CheckoutOrder,
  | 'currency'
  | 'products'
  | 'totalToCharge'
  | 'totalPreDiscount'
  | 'totalShipping'
  | 'totalDiscount'
  | 'totalVoucher'
  | 'totalVat'
  | 'totalPrepaid'
>;

interface Buyer {
  country: string;
  language: string;
}

interface Content {
  /** By SKU. */
  units: Record<string, number>;
  metadata?: CheckoutOrderMetadata;
}

const VAT = 0.21;

/** A membership costs a cent at least: with that payment the member agrees to the later ones. */
const LEAST_FOR_MEMBERSHIP = 1;

/** Codes are no way to buy codes, nor to change a contract. */
const FULL_PRICE_TYPES = ['coupon', 'contract'];

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** Far more than anybody needs, and still made in no time. */
const MOST_UNITS = 500;

/** A line may stay in the cart without units; one of copies alone has a price. */
export const isWanted = ({ units, total }: CheckoutOrderProduct) => units > 0 || total > 0;

/** A set that is printed again stands in the cart without units: each further address is paid. */
const copiesOf = (sku: string, metadata?: CheckoutOrderMetadata) =>
  sum(
    (metadata?.reprint ?? [])
      .filter((reprint) => reprint.sku === sku)
      .map(({ addresses }) => addresses.length),
  );

function toLine(
  sku: string,
  { units, metadata }: { units: number; metadata?: CheckoutOrderMetadata },
  { country, language }: Buyer,
): CheckoutOrderProduct {
  const product = products[sku];
  const unitPrice = product?.active ? forCountry(product.price, country) : undefined;
  if (!product || unitPrice === undefined) return refuse(400, 'This product is not sold.');
  const copies = product.type === 'pictures' ? copiesOf(sku, metadata) : 0;
  if (!Number.isInteger(units) || units < 0 || units + copies > MOST_UNITS)
    return refuse(400, 'This is no number of products that we can send.');
  const total = (units + copies) * unitPrice;
  return {
    sku,
    key: sku,
    name: product.title[language] ?? product.title.en ?? sku,
    description: product.textShort?.[language] ?? product.textShort?.en,
    type: product.type,
    units,
    unitPrice,
    total,
    productToCharge: total,
  };
}

const isReduced = ({ sku, type }: CheckoutOrderProduct, { limitToPackages }: CouponVerification) =>
  !FULL_PRICE_TYPES.includes(type) && (!limitToPackages || limitToPackages.includes(Number(sku)));

/** The most that a code can take off a line. */
const reducible = ({ type, total }: CheckoutOrderProduct) =>
  type === 'subscription' ? Math.max(0, total - LEAST_FOR_MEMBERSHIP) : total;

/** Takes a coupon's worth off the lines that it covers, from the first on. */
function reduce(lines: CheckoutOrderProduct[], coupon: CouponVerification): CheckoutOrderProduct[] {
  const covered = sum(lines.filter((line) => isReduced(line, coupon)).map(({ total }) => total));
  let left =
    coupon.discountType === 'percent'
      ? Math.round((covered * coupon.discount) / 100)
      : Math.min(coupon.discount, covered);
  return lines.map((line) => {
    if (!isReduced(line, coupon)) return line;
    const part = Math.min(left, reducible(line));
    left -= part;
    return { ...line, productToCharge: line.total - part };
  });
}

/** What an order costs, whatever the app believes. One parcel is paid, the dearest. */
export function orderTotals(
  { units, metadata }: Content,
  buyer: Buyer,
  coupon?: CouponVerification & { gift?: true },
): Totals {
  const lines = Object.entries(units).map(([sku, count]) => toLine(sku, { units: count, metadata }, buyer));
  const reduced = coupon ? reduce(lines, coupon) : lines;
  const full = sum(lines.map(({ total }) => total));
  const reduction = full - sum(reduced.map(({ productToCharge }) => productToCharge));
  const parcels = lines
    .filter((line) => line.units > 0)
    .map(({ sku }) => forCountry(products[sku]?.shippingCost ?? {}, buyer.country) ?? 0);
  const totalShipping = Math.max(0, ...parcels);
  const totalToCharge = full - reduction + totalShipping;
  return {
    currency: buyer.country === 'GB' ? 'GBP' : 'EUR',
    products: reduced,
    totalPreDiscount: full,
    totalShipping,
    totalDiscount: coupon?.gift ? 0 : reduction,
    totalVoucher: coupon?.gift ? reduction : 0,
    totalVat: Math.round((totalToCharge * VAT) / (1 + VAT)),
    totalPrepaid: 0,
    totalToCharge,
  };
}
