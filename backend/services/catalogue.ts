import type { Product } from '../../app/shop/shop/types';
import { picturesOf, readPicture } from '../pictures/productPictures';
import { ownMember, readBody, refuse, type Service, signedIn } from '../requests';
import { referralCode, verifyCoupon } from '../shop/coupons';
import { cartOf, changeOrder } from '../shop/orders';
import { products } from '../shop/products';

/** With its pictures, at the address that was asked. */
function shownProduct(sku: string, url: string): Product | undefined {
  const product = products[sku];
  const addresses = (pictures: string[]) =>
    pictures.map((file) => `${new URL(url).origin}/api/products/pictures/${file}`);
  return (
    product && {
      ...product,
      imageSrc: addresses(picturesOf(sku, 'large')),
      thumbSrc: addresses(picturesOf(sku, 'small')),
    }
  );
}

/** What is sold, how it looks, and what codes are worth. */
export const catalogue: Service = (routes, context) => {
  routes.on('GET', ['/products', '/products/'], (c) => {
    const entries = Object.keys(products).map((sku) => [sku, shownProduct(sku, c.req.url)]);
    return c.json(Object.fromEntries(entries));
  });

  routes.get('/products/:sku', (c) =>
    c.json(shownProduct(c.req.param('sku'), c.req.url) ?? refuse(404, 'We cannot find this product.')),
  );

  routes.get('/products/pictures/:file', async (c) => {
    const picture = (await readPicture(c.req.param('file'))) ?? refuse(404, 'There is no such picture.');
    return c.body(new Uint8Array(picture), 200, {
      'Content-Type': 'image/webp',
      'Cache-Control': 'public, max-age=86400',
    });
  });

  routes.get('/coupons/:code/verify', (c) => {
    const uid = c.req.query('userId');
    const member = uid === undefined ? signedIn(c, context) : ownMember(c, context, uid);
    const { code, discount, discountType, limitToPackages } = verifyCoupon(
      context,
      c.req.param('code'),
      member?.uid,
    );
    return c.json({ code, discount, discountType, limitToPackages });
  });

  // A code for the next order, which is the member's cart.
  routes.put('/coupons/:code/discountCode', async (c) => {
    const { uid } = ownMember(c, context, (await readBody<{ userId: string }>(c)).userId);
    const cart = cartOf(context, uid) ?? refuse(404, 'There is nothing to pay.');
    const { code } = verifyCoupon(context, c.req.param('code'), uid);
    return c.json(changeOrder(context, cart, { discountCode: code }));
  });

  routes.get('/mgmIncentives/:uid', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    return c.json({
      code: referralCode(context, uid),
      referrals: context.tree.get(`Referrals/${uid}`) ?? {},
    });
  });
};
