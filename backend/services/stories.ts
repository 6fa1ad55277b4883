import type { PhotoBook, PhotoBookPage } from '../../app/photoBooks/photoBooks/types';
import { mayWriteDocument } from '../access';
import { verify } from '../photoBooks/verification';
import { idIn, isRecord, ownMember, readBody, refuse, type Service } from '../requests';

interface ToVerify {
  story: PhotoBook;
  pages: PhotoBookPage[];
}

/** The members' stories, for who does not write them into the database. PUT replaces, PATCH keeps what it does not name. */
export const stories: Service = (routes, context) => {
  const { documents } = context;

  /** Only one's own, and only while it can be changed. */
  function storyAt(c: Parameters<typeof ownMember>[0]) {
    const path = `storiesV2/${idIn(c.req.param('id'))}`;
    const story = documents.get(path) ?? refuse(404, 'We cannot find this photo book.');
    const { uid } = ownMember(c, context, String(story.userId));
    if (!mayWriteDocument(path, story, story, uid))
      refuse(409, 'This photo book was ordered and stays as it is.');
    return { path, story };
  }

  routes.put('/stories/verify', async (c) => {
    const { story, pages } = await readBody<ToVerify>(c);
    if (!isRecord(story) || !Array.isArray(pages)) return refuse(400, 'This is no photo book.');
    const { uid } = ownMember(c, context, String(story.userId));
    const byId = Object.fromEntries(pages.map((page) => [String(Object(page).id), page]));
    return c.json(
      verify(context, uid, { photoBook: story, pages: byId, skipContentValidation: true }).answer,
    );
  });

  routes.on(['PUT', 'PATCH'], '/stories/:id', async (c) => {
    const { path, story } = storyAt(c);
    const { userId, status, order, created } = story;
    const kept = c.req.method === 'PATCH' ? story : { order, created };
    const written = { ...kept, ...(await readBody<PhotoBook>(c)), userId, status };
    documents.set(path, written);
    return c.json(written);
  });

  routes.on(['PUT', 'PATCH'], '/stories/:id/:pageId', async (c) => {
    const path = `${storyAt(c).path}/pages/${idIn(c.req.param('pageId'))}`;
    const kept = c.req.method === 'PATCH' ? documents.get(path) : {};
    const written = { ...kept, ...(await readBody<PhotoBookPage>(c)) };
    documents.set(path, written);
    return c.json(written);
  });

  routes.delete('/stories/:id/:pageId', (c) => {
    documents.delete(`${storyAt(c).path}/pages/${idIn(c.req.param('pageId'))}`);
    return c.json({});
  });
};
