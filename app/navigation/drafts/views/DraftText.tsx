import { PrimaryText, type PrimaryTextProps } from '@/components/Text/PrimaryText';

/** Grows with the system's text size as far as a card has room. */
export const DraftText = (textProps: PrimaryTextProps) => (
  <PrimaryText maxFontSizeMultiplier={1.3} {...textProps} />
);
