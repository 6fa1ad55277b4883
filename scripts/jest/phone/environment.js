const Environment = require('@react-native/jest-preset/jest/react-native-env.js');

/** As on a phone there is no `crypto`. Node's own `fetch` is kept: React Native's set-up puts another in its place. */
module.exports = class extends Environment {
  async setup() {
    await super.setup();
    const { AbortController, fetch } = globalThis;
    this.global.fetchOfNode = (address, { signal, ...options } = {}) => {
      // It knows no signals but Node's.
      const stop = new AbortController();
      signal?.addEventListener('abort', () => stop.abort());
      return fetch(address, { ...options, signal: stop.signal });
    };
    Object.defineProperty(this.global, 'crypto', { value: undefined, configurable: true });
  }
};
