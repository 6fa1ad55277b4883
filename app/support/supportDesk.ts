import { requestWithoutToken } from '@/core/backend/request';
import { buildConfig } from '@/platform/buildConfig';

interface Letter {
  subject: string;
  message: string;
  userFullName: string;
  userEmail: string;
}

/** Support sees at once what developers send. */
const isDebug = () => buildConfig.get('FOTELLA_VARIANT') === 'debug';

/** The desk has to let the app in without a key: whatever an app holds, anybody can read. */
async function write(channel: string, { subject, message, userFullName, userEmail }: Letter) {
  const desk = buildConfig.get('REAMAZE_API_URL');
  if (!desk) throw new Error('This build has no support desk');
  const { data } = await requestWithoutToken('POST', `${desk}/conversations`, {
    conversation: {
      category: buildConfig.get(channel),
      subject,
      message: { body: message },
      user: { name: userFullName, email: userEmail },
    },
  });
  return data;
}

/** Letters to the support desk. Each resolves with its answer. */
export const reamaze = {
  Conversations: {
    createQuestion: (letter: Letter) =>
      write('REAMAZE_QUESTION_CHANNEL_ID', {
        ...letter,
        subject: isDebug() ? 'TESTQuestion for fotella FEEL FREE TO CLOSE/DELETE' : letter.subject,
      }),
    createFeedback: (letter: Letter) =>
      write('REAMAZE_FEEDBACK_CHANNEL_ID', {
        ...letter,
        subject: isDebug()
          ? `TEST - ${letter.subject} - FEEL FREE TO CLOSE/DELETE`
          : letter.subject || 'Feedback for fotella',
      }),
  },
};
