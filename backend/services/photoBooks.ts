/*
 * Connects the addresses of photo books, their pages and their elements to the functions that read
 * and change them. Apart from the list of books, which names its member in the address, the routes
 * take the member from the session and hand that id on with the ids from the address. The depth of
 * an address tells what it is about: one segment for a book, two for a page, three for an element.
 */
import type { PhotoBook, PhotoBookElement, PhotoBookPage } from '../../app/photoBooks/photoBooks/types';
import {
  changeElement,
  changePage,
  changePhotoBook,
  createPage,
  createPhotoBook,
  deletePage,
} from '../photoBooks/changes';
import { copyPhotoBook } from '../photoBooks/copies';
import { deletePhotoBook } from '../photoBooks/deletion';
import { findPhotoBook, pagesOf, photoBooksOf } from '../photoBooks/records';
import { type BookToVerify, verify } from '../photoBooks/verification';
import { ownMember, readBody, refuse, type Service, signedIn } from '../requests';

/** The photo books of a member, who alone may see and change them. */
export const photoBooks: Service = (routes, context) => {
  // Gives the id of whoever is signed in and stops with 401 otherwise. It never looks at the
  // address, so a book's id alone does not say whose book is meant.
  const memberOf = (c: Parameters<typeof signedIn>[0]) =>
    (signedIn(c, context) ?? refuse(401, 'Please sign in again.')).uid;

  routes.get('/user/:uid', (c) =>
    c.json(photoBooksOf(context, ownMember(c, context, c.req.param('uid')).uid)),
  );

  routes.post('/', async (c) => c.json(createPhotoBook(context, memberOf(c), await readBody<PhotoBook>(c))));

  routes.put('/verify', async (c) => {
    const book = await readBody<BookToVerify>(c);
    // The verification chooses the HTTP status as well as the body; both go out unchanged.
    const { status, answer } = verify(context, memberOf(c), book);
    return c.json(answer, status);
  });

  routes.put('/copy/:id', async (c) => {
    const { id } = await readBody<{ id: string }>(c);
    // Two ids of the same type: the one in the address goes first, the one in the body second.
    // Swapped, they would still compile.
    return c.json(copyPhotoBook(context, memberOf(c), c.req.param('id'), id));
  });

  routes.get('/:id', (c) => c.json(findPhotoBook(context, memberOf(c), c.req.param('id'))));

  // The pages are read from the book that the member's own lookup returns, not straight from the
  // id in the address.
  routes.get('/:id/pages', (c) =>
    c.json(pagesOf(context, findPhotoBook(context, memberOf(c), c.req.param('id')))),
  );

  // A post to a book adds a page to it; changes to the book itself come as a patch.
  routes.post('/:id', async (c) => {
    const page = await readBody<PhotoBookPage>(c);
    return c.json(createPage(context, memberOf(c), c.req.param('id'), page));
  });

  routes.patch('/:id', async (c) => {
    const changes = await readBody<PhotoBook>(c);
    return c.json(changePhotoBook(context, memberOf(c), c.req.param('id'), changes));
  });

  routes.delete('/:id', (c) => {
    deletePhotoBook(context, memberOf(c), c.req.param('id'));
    return c.json({});
  });

  routes.patch('/:bookId/:pageId', async (c) => {
    const changes = await readBody<PhotoBookPage>(c);
    // The address parts go on as one object, so the placeholder names bookId and pageId are part
    // of what changePage receives. Renaming one here changes its input.
    return c.json(changePage(context, memberOf(c), c.req.param(), changes));
  });

  routes.delete('/:bookId/:pageId', (c) => {
    const { bookId, pageId } = c.req.param();
    deletePage(context, memberOf(c), bookId, pageId);
    return c.json({});
  });

  routes.patch('/:bookId/:pageId/:elementId', async (c) => {
    const element = await readBody<PhotoBookElement>(c);
    return c.json(changeElement(context, memberOf(c), c.req.param(), element));
  });
};
