const { TestEnvironment } = require('jest-environment-jsdom');

/** jsdom lacks much that every browser has; Node has it. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    const names = [
      'fetch',
      'Request',
      'Response',
      'Headers',
      'FormData',
      'Blob',
      'AbortController',
      'AbortSignal',
    ];
    names.push(
      'TextEncoder',
      'TextDecoder',
      'structuredClone',
      'ReadableStream',
      'Uint8Array',
      'ArrayBuffer',
    );
    for (const name of names) this.global[name] = globalThis[name];
    Object.defineProperty(this.global, 'crypto', { value: globalThis.crypto, configurable: true });
    this.global.WebSocket = require('ws').WebSocket;
  }
};
