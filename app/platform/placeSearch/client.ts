/*
 * Asks the cloud for addresses. Text and ids are escaped, so that "&" or "/" in them stays part of
 * the value.
 */
import { cloudRequest } from '../cloud/request';
import type { PlaceSearch } from './types';

export const placeSearch: PlaceSearch = {
  suggest: (text, { key, language }) =>
    cloudRequest('GET', `places?${new URLSearchParams({ text, key, language })}`),
  details: (id) => cloudRequest('GET', `places/${encodeURIComponent(id)}`),
};
