import { buildConfig } from '@/platform/buildConfig';

const LOCAL_FILE = /^(\/users\/|\/var\/|ph:\/\/|file:\/\/|assets-library:\/\/|lowq-assets-library:\/\/)/i;

export const isUrlHttpOrHttps = (value: unknown): value is string =>
  typeof value === 'string' && /^https?:\/\//i.test(value);

export const isLocalFile = (path?: string | null): boolean => LOCAL_FILE.test(path ?? '');

/** "fotella://orders/12" gives "orders/12". */
export const getRouteFromAppUrl = (url: string): string => url.split('://').at(-1) ?? '';

/** "https://robin:secret@fotella.test/shop" gives "https://fotella.test/shop". */
export const withoutCredentials = (url: string): string => url.replace(/^([^/?#]*\/\/)[^/?#]*@/, '$1');

/** null when the parameter is absent or cannot be decoded, '' when it has no value. */
export function getParameterByName(name: string, url: string): string | null {
  const escapedName = name.replace(/[[\]]/g, '\\$&');
  const found = new RegExp(`[?&]${escapedName}(=([^&#]*)|&|#|$)`).exec(url);
  if (!found) return null;
  try {
    return decodeURIComponent((found[2] ?? '').replace(/\+/g, ' '));
  } catch {
    return null;
  }
}

/** The values stay as written in the address; "redirect" is the older name of "screen". */
export function getQueryStringValues(query: string): Record<string, string | undefined> {
  const pairs = query.split('&').map((part) => {
    const [key = '', value] = part.split('=');
    return [key === 'redirect' ? 'screen' : key, value];
  });
  return Object.fromEntries(pairs);
}

/** A short link of the attribution service goes on as one of the app's own. */
export function handleAdjustLinkUrl(url: string): string {
  const shortLinks = buildConfig.get('ADJUST_LINK_BASE');
  return shortLinks ? url.replace(shortLinks, 'fotella:/') : url;
}
