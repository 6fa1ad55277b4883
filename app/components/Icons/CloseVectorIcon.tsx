/*
 * Draws a cross through `Glyph`, so callers can set size and colour.
 */
import { Glyph, type GlyphProps } from './Glyph';

export const close = { width: 16, line: 2, d: 'M2.5 2.5L13.5 13.5M13.5 2.5L2.5 13.5' };

export const CloseVectorIcon = (props: GlyphProps) => <Glyph drawing={close} {...props} />;
