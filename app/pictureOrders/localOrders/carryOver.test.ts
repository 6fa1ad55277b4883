import type { PictureOrderPicture } from '../pictureorders/types';
import { carryOver, dealPlaceholders } from './carryOver';
import type { LocalPicture, LocalPictureOrderPicture } from './types';

type Texts = Record<string, string>;

const photo = (name: string) => ({ uri: name }) as LocalPicture;

/**
 * "A": a photo that the member put into the slot. "A=a": the server has it as "a". "a": only the server has it.
 * "A?": a placeholder. "": an empty slot. "-a": the member has taken out what the server has as "a".
 */
function slotOf(id: string, text: string): LocalPictureOrderPicture {
  const parts = /^([A-Z]?)(\??)=?([a-z]?)-?([a-z]?)$/;
  const [, name, isPlaceholder, userPictureId = '', removedPictureId] = text.match(parts) ?? [];
  const photos = name ? { [isPlaceholder ? 'placeholderImage' : 'userPicture']: photo(name) } : {};
  const references = { userPictureId, renderedRef: '', thumbnailRef: '' };
  return {
    pictureOrderPictureId: id,
    templateId: id.split('-')[0] ?? '',
    ...references,
    ...photos,
    removedPictureId,
  };
}

const slotsOf = <Slot extends LocalPictureOrderPicture>(texts: Texts) =>
  Object.fromEntries(Object.entries(texts).map(([id, text]) => [id, slotOf(id, text) as Slot]));

const textOf = (slot: LocalPictureOrderPicture) =>
  (slot.userPicture?.uri ?? '') +
  (slot.placeholderImage ? `${slot.placeholderImage.uri}?` : '') +
  (slot.userPictureId && slot.userPicture ? '=' : '') +
  (slot.userPictureId ?? '') +
  (slot.removedPictureId ? `-${slot.removedPictureId}` : '');

const textsOf = (slots: Record<string, LocalPictureOrderPicture>): Texts =>
  Object.fromEntries(Object.entries(slots).map(([id, slot]) => [id, textOf(slot)]));

test.each<[string, { server: Texts; here: Texts; merged: Texts }]>([
  [
    'every photo stays in its slot when nothing has changed',
    {
      server: { 'xl-0': '', 'medium-1': '', 'medium-2': 'b', 'mini-3': 'c' },
      here: { 'xl-0': 'P?', 'medium-1': 'Q?', 'medium-2': 'B=b', 'mini-3': 'c' },
      merged: { 'xl-0': 'P?', 'medium-1': 'Q?', 'medium-2': 'B=b', 'mini-3': 'c' },
    },
  ],
  [
    'what the server does not have yet stays, over what it has',
    {
      server: { 'xl-0': 'x', 'medium-1': 'y', 'medium-2': 'z', 'mini-3': '' },
      here: { 'xl-0': 'A', 'medium-1': 'B?-y', 'medium-2': '-z', 'mini-3': 'C' },
      merged: { 'xl-0': 'A', 'medium-1': 'B?-y', 'medium-2': '-z', 'mini-3': 'C' },
    },
  ],
  [
    'what another device has chosen since is taken over',
    {
      server: { 'xl-0': 'x', 'medium-1': 'y', 'mini-2': 'z', 'mini-3': 'v', 'mini-4': 'w' },
      here: { 'xl-0': 'A=a', 'medium-1': '', 'mini-2': 'c', 'mini-3': 'D?', 'mini-4': '-e' },
      merged: { 'xl-0': 'x', 'medium-1': 'y', 'mini-2': 'z', 'mini-3': 'v', 'mini-4': 'w' },
    },
  ],
  [
    'another set keeps photos in their slots, and moves the others to the first free ones of their size',
    {
      server: { 'medium-0': '', 'medium-1': '', 'medium-2': '', 'mini-3': '', 'xl-4': '' },
      here: {
        'xl-0': 'x',
        'medium-1': 'A=a',
        'medium-2': '',
        'medium-3': 'B=b',
        'medium-4': 'C',
        'strip-5': 'D',
      },
      merged: { 'medium-0': 'B=b', 'medium-1': 'A=a', 'medium-2': 'C', 'mini-3': '', 'xl-4': 'x' },
    },
  ],
  [
    'slots of old orders are told apart by their size too',
    { server: { 0: '', 1: '' }, here: { 1: 'A' }, merged: { 0: '', 1: 'A' } },
  ],
])('%s', (_, { server, here, merged }) => {
  expect(textsOf(carryOver(slotsOf<PictureOrderPicture>(server), slotsOf(here), 'june'))).toEqual(merged);
});

test('an edited picture stays with its photo until another device edits it', () => {
  const here = { ...slotOf('xl-0', 'A=a'), renderedRef: 'crop', renderedPicture: photo('crop of A') };
  const server = slotOf('xl-0', 'a') as PictureOrderPicture;
  const mergedWith = (renderedRef: string) =>
    carryOver({ 'xl-0': { ...server, renderedRef } }, { 'xl-0': here }, 'june');
  expect(mergedWith('crop')['xl-0']).toEqual(here);
  expect(mergedWith('later crop')['xl-0']).toEqual({ ...server, renderedRef: 'later crop' });
});

test.each<[photos: string, slots: Texts, merged: Texts]>([
  // The last photo to the first free slot.
  [
    'PQR',
    { 'xl-0': 'A', 'medium-1': '', 'medium-2': '', 'medium-3': '' },
    { 'xl-0': 'A', 'medium-1': 'R?', 'medium-2': 'Q?', 'medium-3': 'P?' },
  ],
  [
    'PQ',
    { 'xl-0': 'x', 'medium-1': '', 'medium-2': '', 'medium-3': '' },
    { 'xl-0': 'x', 'medium-1': 'Q?', 'medium-2': 'P?', 'medium-3': '' },
  ],
  // None twice.
  [
    'PQR',
    { 'xl-0': 'R', 'medium-1': '', 'medium-2': 'Q?', 'medium-3': '' },
    { 'xl-0': 'R', 'medium-1': 'P?', 'medium-2': 'Q?', 'medium-3': '' },
  ],
])('free slots get placeholders of the photos %s', (photos, slots, merged) => {
  expect(textsOf(dealPlaceholders(slotsOf(slots), [...photos].map(photo)))).toEqual(merged);
});
