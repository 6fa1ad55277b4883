import { drawProduct } from '../pictures/productPicture';
import { ownMember, type Service, signedIn } from '../requests';
import { referralCode, verifyCoupon } from '../shop/coupons';
import { products } from '../shop/products';

/** What is sold, how it looks, and what codes are worth. */
export const catalogue: Service = (routes, context) => {
  routes.on('GET', ['/products', '/products/'], (c) => {
    const picture = (sku: string) => `${new URL(c.req.url).origin}/api/products/${sku}/picture.jpg`;
    const entries = Object.entries(products).map(([sku, product]) => [
      sku,
      { ...product, imageSrc: [picture(sku)] },
    ]);
    return c.json(Object.fromEntries(entries));
  });

  routes.get('/products/:sku/picture.jpg', async (c) => {
    const sku = c.req.param('sku');
    const picture = await drawProduct(products[sku]?.type ?? sku, Number(sku) || 0);
    return c.body(new Uint8Array(picture), 200, {
      'Content-Type': 'image/jpeg',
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

  routes.get('/mgmIncentives/:uid', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    return c.json({
      code: referralCode(context, uid),
      referrals: context.tree.get(`Referrals/${uid}`) ?? {},
    });
  });
};
