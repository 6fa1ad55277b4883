import { startBackend, type TestBackend } from '@/../backend/testing';
import { reamaze } from './supportDesk';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => backend.stop());

const letter = { subject: '', message: 'Lovely prints!', userFullName: 'Robin', userEmail: 'robin@x.test' };

test('a letter reaches the support desk, in a build that names one', async () => {
  const { createFeedback } = reamaze.Conversations;
  window.FOTELLA_CONFIG = { ...backend.config, FOTELLA_VARIANT: 'prod' };
  await createFeedback(letter);
  expect(Object.values(await backend.read<object>('tables/conversations'))).toEqual([
    {
      category: 'feedback',
      subject: 'Feedback for fotella',
      message: { body: 'Lovely prints!' },
      user: { name: 'Robin', email: 'robin@x.test' },
    },
  ]);
  window.FOTELLA_CONFIG = { ...backend.config, REAMAZE_API_URL: '' };
  await expect(createFeedback(letter)).rejects.toThrow('no support desk');
});
