/*
 * Answers address searches from a small fixed list, without asking an outside service. A search
 * compares the typed words with one line of text per place and returns suggestions whose id is the
 * place's index. The app then asks for the details under that id. The postcode service searches
 * the same list, but only its Dutch places and by exact postcode and house number.
 */
import type { PlaceDetails, PlaceSuggestion } from '../../app/platform/placeSearch/types';
import { refuse, type Service } from '../requests';

const countries = {
  NL: 'Netherlands',
  BE: 'Belgium',
  FR: 'France',
  DE: 'Germany',
  GB: 'United Kingdom',
};

/** The names are the types of an address's parts. */
interface Place {
  /**
   * These field names go out as the component types in detailsOf, so renaming one changes the
   * answer.
   */
  subpremise?: string;
  route: string;
  street_number: string;
  postal_code?: string;
  locality: string;
  administrative_area_level_1: string;
  country: keyof typeof countries;
}

const row = (
  country: Place['country'],
  route: string,
  street_number: string,
  postal_code: string | undefined,
  locality: string,
  administrative_area_level_1: string,
  subpremise?: string,
): Place => ({
  subpremise,
  route,
  street_number,
  postal_code,
  locality,
  administrative_area_level_1,
  country,
});

/** Found by their place in the list. */
const places = [
  row('NL', 'Nieuwe Rijn', '12', '2312 JC', 'Leiden', 'Zuid-Holland'),
  row('NL', 'Oudegracht', '158', '3511 AZ', 'Utrecht', 'Utrecht'),
  row('BE', 'Korenmarkt', '15', '9000', 'Gent', 'Vlaanderen'),
  row('FR', 'Rue des Lilas', '8', '69003', 'Lyon', 'Auvergne-Rhône-Alpes'),
  row('DE', 'Lindenstraße', '24', '50674', 'Köln', 'Nordrhein-Westfalen'),
  row('GB', 'Station Road', '31', 'CB1 2JW', 'Cambridge', 'England', 'Flat 4'),
  row('GB', 'Harbour Lane', '2', undefined, 'Whitby', 'England'),
];

/**
 * Missing parts leave no stray comma: the last place becomes "Harbour Lane 2, Whitby, United
 * Kingdom". The region is not in the line, so a search for "Vlaanderen" finds nothing.
 */
const lineOf = ({ subpremise, route, street_number, postal_code, locality, country }: Place) =>
  [subpremise, `${route} ${street_number}`, postal_code, locality, countries[country]]
    .filter(Boolean)
    .join(', ');

/** Letters and digits only, without accents: "koln" and "2312jc" find what they mean. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^\p{Letter}\p{Number}]/gu, '');

/**
 * Country is taken out of the parts because it alone has a short name that differs, such as NL for
 * Netherlands, and a second type.
 */
const detailsOf = ({ country, ...parts }: Place): PlaceDetails => ({
  address_components: [
    ...Object.entries(parts)
      .filter(([, name]) => name)
      .map(([type, name]) => ({ types: [type], long_name: name, short_name: name })),
    { types: ['country', 'political'], long_name: countries[country], short_name: country },
  ],
});

/** Finds addresses while they are typed. */
export const placeSearch: Service = (routes) => {
  routes.get('/', (c) => {
    const words = (c.req.query('text') ?? '').split(/\s+/).map(plain).filter(Boolean);
    // Numbered before the filter, so that an id remains the index in places, whichever suggestions
    // are left.
    const suggestions = places.map((place, id) => ({ id: String(id), description: lineOf(place) }));
    // Each word must occur somewhere, in any order: "koln 50674" finds
    // "lindenstraße2450674kolngermany". With the separators gone, "2450" matches there too, across
    // house number and postcode. Without the length check an empty search would return the whole
    // list, as every is true for no words.
    const isFound = ({ description }: PlaceSuggestion) =>
      words.length > 0 && words.every((word) => plain(description).includes(word));
    return c.json(suggestions.filter(isFound));
  });

  routes.get('/:id', (c) => {
    // Text that is no number becomes NaN and finds no place, just like an index past the end; both
    // give 404.
    const place = places[Number(c.req.param('id'))] ?? refuse(404, 'place-not-found');
    return c.json(detailsOf(place));
  });
};

/** The street and the city that a Dutch postcode and a house number stand for. */
export const postcodes: Service = (routes) => {
  routes.get('/postcode/nl/:postcode/:number', (c) => {
    const { postcode, number } = c.req.param();
    // Spaces and case in the postcode do not matter, but the house number must match exactly:
    // "2312jc" with "12" gives Nieuwe Rijn in Leiden, with "12a" a 404.
    const found = places.find(
      (place) =>
        place.country === 'NL' &&
        plain(place.postal_code ?? '') === plain(postcode) &&
        place.street_number === number,
    );
    const { route, locality } = found ?? refuse(404, 'We cannot find this address.');
    return c.json({ street: route, city: locality });
  });
};
