import { AccessibilityInfo } from 'react-native';
import { platformName } from '@/platform/device';

/** Tells a screen reader what a live region shows: an iPhone does not read those aloud. */
export function announce(text: string): void {
  if (platformName() === 'ios') AccessibilityInfo.announceForAccessibility(text);
}
