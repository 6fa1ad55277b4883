import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';
import { buildConfig } from '../buildConfig';
import { type GoogleSignIn, type GoogleSignInCode, GoogleSignInError } from './types';

const codes: Record<string, GoogleSignInCode> = {
  [statusCodes.SIGN_IN_CANCELLED]: 'SIGN_IN_CANCELLED',
  [statusCodes.IN_PROGRESS]: 'IN_PROGRESS',
  [statusCodes.PLAY_SERVICES_NOT_AVAILABLE]: 'PLAY_SERVICES_NOT_AVAILABLE',
};

async function ask<Answer>(call: () => Promise<Answer>): Promise<Answer> {
  try {
    return await call();
  } catch (error) {
    const { code, message } = error as { code?: string; message?: string };
    throw new GoogleSignInError(codes[code ?? ''] ?? 'OTHER', message);
  }
}

export const googleSignIn: GoogleSignIn = {
  configure: (options) =>
    GoogleSignin.configure({ ...options, iosClientId: buildConfig.get('GOOGLE_IOS_CLIENT_ID') || undefined }),
  hasPlayServices: async ({ showUpdateDialog }) => {
    await ask(() => GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: showUpdateDialog }));
  },
  signIn: async () => {
    const answer = await ask(() => GoogleSignin.signIn());
    if (answer.type === 'cancelled') throw new GoogleSignInError('SIGN_IN_CANCELLED');
    return answer.data.user;
  },
  tokens: () => ask(() => GoogleSignin.getTokens()),
  remembers: async () => GoogleSignin.hasPreviousSignIn(),
  signInSilently: async () => {
    const { type } = await ask(() => GoogleSignin.signInSilently());
    if (type !== 'success') throw new GoogleSignInError('OTHER', 'Nobody signed in here before.');
  },
  signOut: async () => {
    await ask(() => GoogleSignin.signOut());
  },
};
