import type { CheckoutOrder, CheckoutOrderProduct } from '../../app/shop/shop/types';
import type { Context } from '../context';
import { photoBooks, saveGiftCode, worthOfPlan } from './coupons';
import { addParcel } from './parcels';

/** The plan that a card or box pays for, by SKU; other cards are worth their price in photo books. */
const plans: Record<string, number> = { 103: 7, 104: 4, 105: 5, 113: 7, 114: 4, 115: 5 };

/** Nobody can guess it, and the same card has the same code however often it is made. */
const codeOf = ({ signing }: Context, card: string) =>
  signing
    .stamp(`gift card ${card}`)
    .replace(/[^a-z0-9]/gi, '')
    .slice(0, 10)
    .toUpperCase();

const escaped = (text: string) => text.replace(/[&<>]/g, (letter) => `&#${letter.charCodeAt(0)};`);

const draw = (code: string, message = '') => `
  <svg xmlns="http://www.w3.org/2000/svg" width="640" height="400" font-family="sans-serif" text-anchor="middle">
    <rect width="640" height="400" rx="24" fill="#18B2BB" />
    <text x="320" y="150" fill="#FFFFFF" font-size="26">${escaped(message)}</text>
    <text x="320" y="270" fill="#FFFFFF" font-size="48">${code}</text>
  </svg>`;

/** Makes the codes of the cards that were bought, and sends each as a card and in a mail. */
export function sendGiftCards(
  context: Context,
  order: CheckoutOrder,
  { sku, type, units, unitPrice }: CheckoutOrderProduct,
): void {
  const { id, userId, addressId, metadata } = order;
  const plan = plans[sku];
  const worth = plan
    ? { ...worthOfPlan(plan), limitToPackages: [plan] }
    : { discount: unitPrice, discountType: 'fixed' as const, limitToPackages: photoBooks };
  for (let copy = 1; copy <= units; copy += 1) {
    const card = `${id}-${sku}-${copy}`;
    const code = codeOf(context, card);
    const link = `user/${userId}/giftcards/${card}.svg`;
    saveGiftCode(context, { code, ...worth });
    context.files.put(link, Buffer.from(draw(code, metadata?.message)), 'image/svg+xml');
    console.log(`Mail to ${context.accounts.get(userId)?.email}: the code of your gift card is ${code}`);
    addParcel(context, userId, {
      id: card,
      orderId: String(id),
      type,
      packageId: sku,
      units: 1,
      ...(addressId && { address: { addressId } }),
      message: metadata?.message,
      link,
    });
  }
}
