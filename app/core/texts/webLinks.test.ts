/*
 * Checks which web addresses come out for a given build configuration, which each test replaces
 * whole before it asks for the links.
 */
import { getLinksfromLocize } from './webLinks';

test.each([
  ['prod', 'https://app.fotella.test/en-GB/'],
  ['debug', 'https://app.dev.fotella.test/en-GB/'],
  ['', 'https://app.dev.fotella.test/en-GB/'],
])('a build of the variant "%s" opens %s', (FOTELLA_VARIANT, address) => {
  // Only "prod" selects the members' sites, so an empty variant ends up at the development ones.
  window.FOTELLA_CONFIG = { FOTELLA_VARIANT };
  expect(getLinksfromLocize().app).toBe(address);
});

test('the build configuration decides where our sites are', () => {
  window.FOTELLA_CONFIG = { SITE: 'http://localhost:4000' };
  expect(getLinksfromLocize().contact).toBe('http://localhost:4000/contact');
});
