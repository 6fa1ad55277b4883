import { startBackend, type TestBackend } from '../../backend/testing';
import { phone } from '../../scripts/jest/phone/phone';
import { takePhoto } from '../../scripts/jest/phone/photoLibrary';
import { find, press, startApp, undrawnPictures, write } from './hand';

// The whole app, on a machine that may be busy.
jest.setTimeout(300_000);

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend({ demo: true });
  // The app would ask about them when it starts.
  for (const id of Object.keys(await backend.read<object>('tables/documents/notifications'))) {
    await backend.write(`documents/notifications/${id}`, {});
  }
  Object.assign(phone.config, backend.config);
  for (let number = 1; number < 10; number += 1) await takePhoto(`IMG_000${number}.JPG`);
});

afterAll(() => backend.stop());

test('photos of the phone and of the inbox are chosen, sent and printed, whenever the app ends', async () => {
  await startApp();
  await press('button', 'sign in with email');
  await write('Email', 'demo@fotella.test');
  await write('Password', 'photos4ever');
  await press('button', /Choose your product of the month/);
  await press('button', 'Choose', 0);
  for (let place = 0; place < 9; place += 1) await press('checkbox', /./, place);
  await press('tab', 'Inbox');
  await press('checkbox', /./, 0);
  await press('button', 'Done');
  await find('button', 'Print My Photos');

  await startApp();
  await press('button', /10 photos chosen/);
  await press('button', 'Print My Photos');
  await press('button', 'Send to 1 address');
  await find('header', 'All done!');

  await startApp();
  await press('tab', /Drafts/);
  await press('tab', 'Ordered');
  await press('button', /At the printer/);
  await find('button', 'Print again?');
  expect(undrawnPictures).toEqual([]);
});
