import { trackEvent } from '@/core/analytics/tracker';
import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import { mailComposer } from '@/platform/mailComposer';

/** A new e-mail to customer service, for the member to finish and send. */
export async function emailCS({ subject, body = '' }: { subject?: string; body?: string }): Promise<void> {
  try {
    await mailComposer.compose({ to: translate('app_common:ContactEmail.emailAddress'), subject, body });
  } catch {
    trackEvent('user_error', { screen: 'OrderStatus', error_message: 'unable to compose email' });
    dialogs.alert(
      translate('app_error:unable_to_compose_email.title'),
      translate('app_error:unable_to_compose_email.description'),
      [{ text: translate('app_common:ok') }],
      { cancelable: false },
    );
  }
}

export const askAboutOrder = (orderId: number | string) =>
  emailCS({ subject: translate('app_servicedesk:OrderQuestionEmail.subject', { orderId }) });

/** An e-mail about anything at all. */
export const askSupport = () =>
  emailCS({
    subject: translate('app_servicedesk:QuickAction.ContactCS.email.subject'),
    body: translate('app_servicedesk:QuickAction.ContactCS.email.body'),
  });
