import { namedColors } from '@/components/theme/colors';

export interface IllustrationProps {
  stroke?: string;
}

export const teal = namedColors.TITLE_TEXT;
