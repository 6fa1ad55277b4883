import { monitoring } from '@/platform/watchers';

const breadcrumb = (category: string, message: string) =>
  monitoring.breadcrumb({ category, message, level: 'warning' });

/** The step of a path that names the photo, by the member's folder that it lies in. */
const nameIn: Partial<Record<string, (rest: string[]) => string | undefined>> = {
  userpictures: ([file]) => file,
  photobookpictures: ([, file]) => file,
  autobooks: ([, file]) => file,
  pictureorders: ([order, file]) => (file === undefined ? order : `${order}_${file}`),
};

/** Under which identifier the device knows a photo of the storage; empty when it lies where no photo of a book does. */
export function getPhotoIdentifierFromRef(reference = ''): string {
  if (!reference) {
    breadcrumb('Undefined remote picture ref', 'A photo has no path');
    return '';
  }
  if (!/user\/[a-z0-9]+\//i.test(reference)) {
    breadcrumb('Unknown remote picture ref', `${reference} is in unknown location`);
    return '';
  }
  const [, , folder = '', ...rest] = reference.split('/');
  const name = Object.hasOwn(nameIn, folder) ? nameIn[folder]?.(rest) : undefined;
  if (name === undefined) {
    breadcrumb('Unexpected remote picture ref', `${reference} is in an unexpected location`);
    return '';
  }
  return name.split('.')[0] ?? '';
}
