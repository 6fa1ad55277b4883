import type { FileSystem } from '../../../scripts/jest/phone/fileSystem';
import { expo } from '../../../scripts/jest/phone/phone';
import { appState } from '../../../scripts/jest/phone/program';
import { files } from '.';
import { DownloadError } from './DownloadError';
import { FullDeviceError } from './FullDeviceError';
import { folders } from './folders';

test('a download that breaks off tells why, and begins anew when the member was in another app', async () => {
  const native = expo.modules.ExponentFileSystem as FileSystem;
  const start = jest.spyOn(native, 'downloadResumableStartAsync');
  const photo = `${folders.documents}/1.jpg`;
  const download = () => {
    start.mockRejectedValueOnce(new Error('The network connection was lost'));
    return files.download('data:,photo', photo);
  };
  await expect(download()).rejects.toThrow(DownloadError);
  jest.spyOn(native, 'getFreeDiskStorageAsync').mockResolvedValueOnce(0);
  await expect(download()).rejects.toThrow(FullDeviceError);

  appState.currentState = 'background';
  await download();
  expect(await files.info(photo)).toMatchObject({ size: 5 });
});

test('a page that stands before the service is not kept as the photo', async () => {
  const photo = `${folders.documents}/2.jpg`;
  await expect(files.download('data:text/html,We are back soon', photo)).rejects.toThrow(DownloadError);
  expect(await files.info(photo)).toBeUndefined();
});
