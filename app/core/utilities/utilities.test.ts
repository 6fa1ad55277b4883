import * as utilities from '.';

// The index is loaded before anything else here: modules that need one another in a circle would leave gaps.
test('every helper is there, whatever is loaded first', () => {
  utilities.i18n.changeLanguage('en-UK');
  const missing = Object.entries(utilities).flatMap(([name, helper]) =>
    Object.entries({ ...helper })
      .filter(([, member]) => member === undefined)
      .map(([member]) => `${name}.${member}`),
  );
  expect(missing).toEqual([]);
  expect(Object.values(utilities)).not.toContain(undefined);
});
