/** What a phone does to an app, for browser tests: each facility adds its own methods to `window.device`. */
export type TestDevice = Record<string, (...args: never[]) => unknown>;
