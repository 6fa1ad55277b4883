import { createHash } from 'node:crypto';
import sharp from 'sharp';
import { startBackend, type TestBackend } from '@/../backend/testing';
import { auth } from '../auth';
import { contents } from '../files/contents';
import { cloudFiles } from '.';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

const codeOf = (work: Promise<unknown>) =>
  work.then(
    () => 'no failure',
    (error) => error.code,
  );

test('files of a folder are listed, described, shown by their address and deleted', async () => {
  const { uid } = await auth.signInAnonymously();
  const photo = Buffer.from('a photo');
  await backend.putFile(`shared/${uid}/a b%#?.jpg`, photo);
  await backend.putFile(`user/${uid}/autobooks/summer/1.jpg`, photo);

  const [file, ...others] = (await cloudFiles.ref(`shared/${uid}`).list()).files;
  expect([file?.name, others]).toEqual(['a b%#?.jpg', []]);
  const { files, folders } = await cloudFiles.ref(`/user/${uid}/autobooks/`).list();
  expect([files, folders.map(({ name }) => name)]).toEqual([[], ['summer']]);

  const { generation, md5Hash, url: address = '' } = file ?? {};
  expect(md5Hash).toBe(createHash('md5').update(photo).digest('base64'));
  expect(await (await fetch(address)).text()).toBe('a photo');
  const ref = cloudFiles.refFromUrl(address);
  expect([ref.path, await ref.downloadUrl()]).toEqual([`shared/${uid}/a b%#?.jpg`, address]);
  expect((await fetch(address.replace(/token=.*/, 'token=guessed'))).status).toBe(404);

  await backend.putFile(`shared/${uid}/a b%#?.jpg`, photo);
  expect(Number((await ref.metadata()).generation)).toBeGreaterThan(Number(generation));
  await ref.delete();
  expect(await codeOf(ref.downloadUrl())).toBe('storage/object-not-found');
  expect((await fetch(address)).status).toBe(404);
});

test('members use their own folders only, and an empty member id opens none', async () => {
  await backend.putFile('shared/somebody/1.jpg', 'x');
  for (const member of [null, await auth.signInAnonymously()]) {
    if (!member) await auth.signOut();
    for (const path of ['shared/somebody', 'shared/', 'user//autobooks', 'user/../shared/somebody', '']) {
      expect([path, await codeOf(cloudFiles.ref(path).list())]).toEqual([path, 'storage/unauthorized']);
    }
    expect(await codeOf(cloudFiles.ref('shared/somebody/1.jpg').delete())).toBe('storage/unauthorized');
  }
});

test('corrected texts are there for everybody, and a missing one is not a failed request', async () => {
  await auth.signOut();
  const folder = '/assets/translations/00000000-0000-4000-8000-000000000008/latest';
  await backend.putFile(`${folder.slice(1)}/en/app_menu.json`, '{}');
  const [first] = (await cloudFiles.ref(`${folder}/en`).list()).files;
  expect(typeof (await (await fetch(first?.url ?? '')).json())).toBe('object');
  expect(await codeOf(cloudFiles.ref(`${folder}/de/none.json`).downloadUrl())).toBe(
    'storage/object-not-found',
  );
  const asked = await fetch(`${backend.config.CLOUD_URL}/files/info${folder}/de/none.json`);
  expect(asked.status).toBe(200);
});

test('an uploaded order photo gets its thumbnail some time later', async () => {
  const member = await auth.signInAnonymously();
  const photo = await sharp({ create: { width: 900, height: 600, channels: 3, background: 'red' } })
    .png()
    .toBuffer();
  const folder = `user/${member.uid}/userpictures`;
  await contents.write('/photo.png', new Blob([new Uint8Array(photo)]));
  const { md5Hash } = await cloudFiles
    .ref(`${folder}/1.png`)
    .put('file:///photo.png', { contentType: 'image/png' });
  expect(md5Hash).toBe(createHash('md5').update(photo).digest('base64'));
  expect(await codeOf(cloudFiles.ref('shared/somebody/1.png').put('/photo.png', { contentType: '' }))).toBe(
    'storage/unauthorized',
  );

  let thumbnail = '';
  while (!thumbnail)
    thumbnail = await cloudFiles
      .ref(`${folder}/thumb_1.png`)
      .downloadUrl()
      .catch(() => '');
  const bytes = Buffer.from(await (await fetch(thumbnail)).arrayBuffer());
  expect(await sharp(bytes).metadata()).toMatchObject({ width: 400, height: 267, format: 'png' });
});
