import type { ColorScheme } from '@/platform/appearance/types';
import { PlainMessage } from './PlainMessage';

interface StartFailedProps {
  colorScheme: ColorScheme;
  onRetry: () => void;
}

/** A page that loses its connection between splash and app. The texts have not loaded either. */
export const StartFailed = ({ colorScheme, onRetry }: StartFailedProps) => (
  <PlainMessage
    colorScheme={colorScheme}
    title="We couldn't open fotella"
    body="Check your connection and try again. Your photos and orders are safe."
    button="Try again"
    onPress={onRetry}
  />
);
