import { picturesOf, readPicture } from '../pictures/productPictures';
import { ownMember, refuse, type Service, signedIn } from '../requests';
import { referralCode, verifyCoupon } from '../shop/coupons';
import { products } from '../shop/products';

/** What is sold, how it looks, and what codes are worth. */
export const catalogue: Service = (routes, context) => {
  routes.on('GET', ['/products', '/products/'], (c) => {
    const addresses = (pictures: string[]) =>
      pictures.map((file) => `${new URL(c.req.url).origin}/api/products/pictures/${file}`);
    const entries = Object.entries(products).map(([sku, product]) => [
      sku,
      {
        ...product,
        imageSrc: addresses(picturesOf(sku, 'large')),
        thumbSrc: addresses(picturesOf(sku, 'small')),
      },
    ]);
    return c.json(Object.fromEntries(entries));
  });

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

  routes.get('/mgmIncentives/:uid', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    return c.json({
      code: referralCode(context, uid),
      referrals: context.tree.get(`Referrals/${uid}`) ?? {},
    });
  });
};
