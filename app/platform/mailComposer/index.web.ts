import { buildConfig } from '../buildConfig';
import { addToTestDevice } from '../testDevice';
import { eventLog } from '../watchers/eventLog';
import { mailAddress } from './mailAddress';
import type { MailComposer } from './types';

let installed = true;
addToTestDevice({
  removeMailApp: () => {
    installed = false;
  },
});

export const mailComposer: MailComposer = {
  compose: async (mail) => {
    if (!installed) throw new Error('No program on this device writes e-mails');
    eventLog.add('mailComposer', 'compose', { to: mail.to, subject: mail.subject });
    if (buildConfig.get('TEST_DEVICE') !== 'true') window.location.assign(mailAddress(mail));
  },
};
