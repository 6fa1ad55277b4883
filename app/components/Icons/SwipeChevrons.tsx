/*
 * Draws the two swipe chevrons through `Glyph` and shares their drawings.
 */
import { Glyph, type GlyphProps } from './Glyph';

/**
 * The white gives way to a colour from the caller, the opacity does not.
 */
const chevron = { width: 16, line: 2, opacity: 0.54, color: 'white' };

export const left = { ...chevron, d: 'M10 3.5L5.5 8L10 12.5' };
export const right = { ...chevron, d: 'M6 3.5L10.5 8L6 12.5' };

export const ChevronLeftIcon = (props: GlyphProps) => <Glyph drawing={left} {...props} />;
export const ChevronRightIcon = (props: GlyphProps) => <Glyph drawing={right} {...props} />;
