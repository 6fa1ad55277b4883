import { AccessibilityInfo } from 'react-native';
import type { ReducedMotion } from './types';

let reduced = false;
const remember = (answer: boolean) => {
  reduced = answer;
};

// Asked when the program starts: the answer comes too late for who asks at the first draw.
AccessibilityInfo.isReduceMotionEnabled().then(remember, () => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);

export const reducedMotion: ReducedMotion = { current: () => reduced };
