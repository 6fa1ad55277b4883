import { getParameterByName, getRouteFromAppUrl } from '@/core/backend/urls';

/** What a bank's page hands over as it leads back into the app; undefined for every other address. */
export function paymentDataIn(url: string) {
  const route = getRouteFromAppUrl(url);
  const leadsToPage = /\/[^/]+\/?$/.test(route);
  if (leadsToPage || !route.includes('?MD=')) return undefined;
  return { details: { PaRes: getParameterByName('PaRes', route), MD: getParameterByName('MD', route) } };
}
