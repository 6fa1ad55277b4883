import { convertPictureOrderCollectionsToArray } from './convertPictureOrder';
import type { PictureOrderPicture } from './types';

it('lists the orders of a database node with their ids and their slots in print order', () => {
  const slot = { templateId: 'mini' } as PictureOrderPicture;
  const order = { status: 'pending', createdAt: 1, updatedAt: 1 } as const;
  const [full, empty] = convertPictureOrderCollectionsToArray({
    june: { ...order, pictures: { 'strip-10': slot, 'mini-9': slot, 'xl-0': slot } },
    july: order,
  });
  expect(full?.orderId).toBe('june');
  expect(Object.values(full?.pictures ?? {}).map((picture) => picture.pictureOrderPictureId)).toEqual([
    'xl-0',
    'mini-9',
    'strip-10',
  ]);
  expect(empty).toMatchObject({ orderId: 'july', pictures: {} });
  expect(convertPictureOrderCollectionsToArray(null)).toEqual([]);
});
