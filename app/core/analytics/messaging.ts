import { path } from '@/core/backend/path';
import { requestWithoutToken } from '@/core/backend/request';
import { buildConfig } from '@/platform/buildConfig';
import { messaging } from '@/platform/watchers';

/** Tells customer messaging who is signed in. */
export const identifyUser = (uid: string, attributes: object = {}) => messaging.identify(uid, attributes);

export const clearIdentify = () => messaging.clear();

/** Of the member that is identified now. */
export const setAttributes = (attributes: object) => messaging.setAttributes(attributes);

/** Counts the click of a link in one of our e-mails. Anybody can make a link, so only our own domains are told. */
export async function postCustomerIoLinkId(linkId: string, domain: string): Promise<void> {
  const ownDomains = buildConfig.get('CUSTOMERIO_CLICK_DOMAINS').split(',');
  if (!domain || !ownDomains.includes(domain)) throw new Error(`${domain} counts no clicks`);
  // It comes as written in the link.
  await requestWithoutToken('POST', `https://${domain}${path`/click/${decodeURIComponent(linkId)}`}`);
}
