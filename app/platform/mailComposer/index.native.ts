import { Linking } from 'react-native';
import { mailAddress } from './mailAddress';
import type { MailComposer } from './types';

export const mailComposer: MailComposer = {
  // Not asked first: Android says no for programs that the manifest does not name.
  compose: async (mail) => {
    await Linking.openURL(mailAddress(mail));
  },
};
