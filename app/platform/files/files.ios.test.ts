import { expo } from '../../../scripts/jest/phone/phone';
import { appState } from '../../../scripts/jest/phone/program';
import { files } from '.';
import { folders } from './folders';

test('a download that the system breaks off while the member is in another app begins anew', async () => {
  const native = expo.modules.ExponentFileSystem as { downloadResumableStartAsync: () => Promise<unknown> };
  const start = jest.spyOn(native, 'downloadResumableStartAsync');
  const photo = `${folders.documents}/1.jpg`;
  const download = () => {
    start.mockRejectedValueOnce(new Error('The network connection was lost'));
    return files.download('data:,photo', photo);
  };
  await expect(download()).rejects.toThrow('The download got no answer');
  appState.currentState = 'background';
  await download();
  expect(await files.info(photo)).toMatchObject({ size: 5 });
});
