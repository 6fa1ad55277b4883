const Environment = require('@react-native/jest-preset/jest/react-native-env.js');

/** As on a phone there is no `crypto`. Node's own `fetch` is kept: React Native's set-up puts another in its place. */
module.exports = class extends Environment {
  timers = [];

  async setup() {
    await super.setup();
    const { setTimeout, setInterval } = this.global;
    this.global.setTimeout = (...given) => this.keep(setTimeout(...given));
    this.global.setInterval = (...given) => this.keep(setInterval(...given));
    const { AbortController, fetch } = globalThis;
    this.global.fetchOfNode = (address, { signal, ...options } = {}) => {
      // It knows no signals but Node's.
      const stop = new AbortController();
      signal?.addEventListener('abort', () => stop.abort());
      return fetch(address, { ...options, signal: stop.signal });
    };
    Object.defineProperty(this.global, 'crypto', { value: undefined, configurable: true });
  }

  keep(timer) {
    if (this.isOver) clearTimeout(timer);
    else this.timers.push(timer);
    return timer;
  }

  /** An app is never done: its timers would hold up the end of Jest. */
  async teardown() {
    this.isOver = true;
    this.timers.forEach(clearTimeout);
    await super.teardown();
  }
};
