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
// Nobody works in a window of jsdom.
document.hasFocus = () => true;

// jsdom's requests know no Blob but its own.
const { send } = XMLHttpRequest.prototype;
XMLHttpRequest.prototype.send = async function sendAnyBlob(body) {
  send.call(this, body instanceof Blob ? await body.arrayBuffer() : body);
};
