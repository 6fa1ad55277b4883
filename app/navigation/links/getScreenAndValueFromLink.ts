import { getQueryStringValues, getRouteFromAppUrl, handleAdjustLinkUrl } from '@/core/backend/urls';

/** What a link asks for. The values stay as written in it. */
export interface DeepLinkValues {
  screen?: string;
  /** A photo-book id, a SKU or an order id. */
  id?: string;
  /** Of a link in one of our e-mails: where its clicks are counted, and as what. */
  domain?: string;
  link_id?: string;
}

const pieces = (link: string) => getRouteFromAppUrl(link).split('/');

/** What every record inherits would be found among the products and books. */
const idOf = (text?: string) => (text && text in Object.prototype ? undefined : text);

/** The first rule that fits decides. What follows a "#" is no part of it, and may be a secret. */
export function getScreenAndValueFromLink(address: string): DeepLinkValues {
  const [link = ''] = address.split('#');
  // Dynamic links name their screen once they are resolved.
  if (link.includes('.page.link/')) return {};
  if (link.includes('?')) {
    const { screen, id, domain, link_id } = getQueryStringValues(link.split('?')[1] ?? '');
    return { screen, id: idOf(id), domain, link_id };
  }
  const ownLink = handleAdjustLinkUrl(link);
  const [screen, id] = ownLink.includes('http') ? pieces(ownLink).slice(1) : pieces(ownLink);
  return { screen, id: idOf(id) };
}
