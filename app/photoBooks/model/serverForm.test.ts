import type { PhotoBookElement, PhotoBookPhoto } from '../photoBooks/types';
import { getPhotoIdentifierFromRef } from './photoPaths';
import { isSameElement, toRemoteElements } from './serverForm';

test.each([
  ['user/7a/userpictures/x.y.jpeg', 'x'],
  ['user/7a/photobookpictures/book/sea.jpg', 'sea'],
  ['user/7a/autobooks/book/sea.jpg', 'sea'],
  ['user/7a/pictureorders/june/sea.jpg', 'june_sea'],
  ['user/7a/movies/sea.jpg', ''],
  ['gs://bucket/user/7a/userpictures/sea.jpg', ''],
  ['templates/classic2-cover/pdf-square-front/image-01.png', ''],
  ['', ''],
])('the photo at "%s" has the identifier "%s"', (path, identifier) => {
  expect(getPhotoIdentifierFromRef(path)).toBe(identifier);
});

const at = (name: string) => `user/7a/photobookpictures/book/${name}.jpg`;
const pos = { x: 3, y: 4, r: 1, scale: 2, width: 800, height: 600 };
const image = (content: string, more: Partial<PhotoBookElement> = {}): PhotoBookElement => ({
  id: 'image-01',
  type: 'image',
  content,
  pos,
  ...more,
});

const photo = (identifier: string, more: Partial<PhotoBookPhoto>) => ({
  [identifier]: { identifier, photoBookId: 'book', extension: 'jpg', width: 800, height: 600, ...more },
});
const photos = {
  ...photo('sea', { remoteReference: at('sea') }),
  ...photo('new', {}),
  ...photo('cut', {
    remoteReference: at('cut'),
    unsentCrops: ['crop_cut.jpg'],
  }),
};
const uncut = { x: 0, y: 0, r: 0, scale: 1, width: 800, height: 600 };

test.each<[string, PhotoBookElement, Partial<PhotoBookElement> | undefined]>([
  ['a stored photo', image('sea'), { content: at('sea'), pos }],
  ['a photo on its way', image('new'), { content: '' }],
  ['a photo that nobody knows', image('lost'), { content: '' }],
  [
    'a crop from another device',
    image('sea', { croppedContent: at('crop_sea') }),
    { content: at('sea'), croppedContent: at('crop_sea'), pos: uncut },
  ],
  ['a crop on its way', image('cut', { croppedContent: at('crop_cut') }), { content: '' }],
  [
    'another crop of that photo',
    image('cut', { croppedContent: at('crop_early') }),
    { content: at('cut'), croppedContent: at('crop_early') },
  ],
  ['a photo whose crop was dropped', image('cut'), { content: at('cut') }],
  ['what belongs to the layout', image('templates/line.png', { editable: false }), undefined],
])('%s, as the service gets it', (_what, element, sent) => {
  const elements = toRemoteElements({ e: [element] }, photos);
  expect(elements).toEqual(sent ? [expect.objectContaining({ editable: true, ...sent })] : []);
  const isWhole = Boolean(sent?.content);
  if (elements[0]) expect(isSameElement(element, elements[0])).toBe(isWhole);
});
