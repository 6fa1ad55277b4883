import { haptics } from '@/platform/haptics';

export const triggerHapticFeedback = () => haptics.impactLight();
