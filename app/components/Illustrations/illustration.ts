/**
 * Gives the pictures their common prop and the teal they fall back to.
 */
export interface IllustrationProps {
  stroke?: string;
}

export { teal } from '@/components/theme/colors';
