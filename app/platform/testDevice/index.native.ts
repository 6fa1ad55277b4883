import type { TestDevice } from './types';

/** Phones are driven by their owner. */
export function addToTestDevice(_methods: TestDevice): void {}
