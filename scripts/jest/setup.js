require('fake-indexeddb/auto');

// Expo's development build looks for the development server.
jest.mock('expo/src/async-require/setup', () => ({}));

globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
globalThis.matchMedia ??= () => ({
  matches: false,
  addListener() {},
  removeListener() {},
  addEventListener() {},
  removeEventListener() {},
});
