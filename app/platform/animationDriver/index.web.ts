import type { AnimationDriver } from './types';

export const animationDriver = { useNativeDriver: false } satisfies AnimationDriver;
