/*
 * Draws a memory box label in one of two styles, with all type sized from the measured width. The
 * first layout reports that width, and each line then shrinks until its longest word fits its
 * room. The bold style has two equal bands in a thick black edge; the framed one adds a heading
 * and a double frame.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadBookFonts } from '@/components/fonts/loadBookFonts';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';

const INK = '#3d3b3a';

/** In points: what the edges and frames on both sides take of the width. */
const EDGES = 40;

/**
 * The size is a share of the label's width, while the letter spacing is in points. The width is a
 * percentage and serves both as the line's style and, parsed, as its room.
 */
interface Look {
  title: { size: number; letterSpacing: number; width: `${number}%`; bold?: true };
  subtitle: Look['title'];
}

/** Sizes are parts of the label's width. */
const framed: Look = {
  title: { size: 0.07, letterSpacing: 3, width: '85%' },
  subtitle: { size: 0.04, letterSpacing: 3, width: '85%' },
};
const bold: Look = {
  title: { size: 0.07, letterSpacing: 6, width: '65%', bold: true },
  subtitle: { size: 0.07, letterSpacing: 6, width: '65%', bold: true },
};

/**
 * Without a labelStyle the bold look, "style_2", is used.
 */
interface MemoryBoxLabelPreviewProps {
  title?: string;
  subtitle?: string;
  labelStyle?: 'style_1' | 'style_2';
  /** An empty line stays blank, as it will be printed. */
  hidePreviewLabels?: boolean;
}

/** The label of a memory box as it is printed, at any width. */
export function MemoryBoxLabelPreview({
  title,
  subtitle,
  labelStyle = 'style_2',
  hidePreviewLabels = false,
}: MemoryBoxLabelPreviewProps) {
  const table = useTable();
  // Zero until the first layout, so the text has no size in the first render.
  const [width, setWidth] = useState(0);
  const isBold = labelStyle === 'style_2';
  const look = isBold ? bold : framed;
  // Only the framed style has the heading, which sets its own font family.
  useEffect(() => {
    if (!isBold) loadBookFonts();
  }, [isBold]);
  // Builds one line of text from what was typed, or from a sample when nothing was and samples are
  // allowed.
  const line = (part: 'title' | 'subtitle', typed = '') => {
    const { size, letterSpacing, width: room, bold: isHeavy } = look[part];
    const sample = hidePreviewLabels ? '' : translate(`app_components:MemoryBox.preview.${part}`);
    const text = (typed || sample).toUpperCase();
    // Only single words are measured, as a line may wrap between them. An empty text gives one
    // empty word, so the result is 0 and not minus infinity.
    const longestWord = Math.max(...text.split(' ').map(({ length }) => length));
    // A capital is about three quarters as wide as it is high. A word that has no room gets smaller.
    const needed = longestWord * (0.75 * size * width + letterSpacing);
    // On a bold label 340 wide, a title word of 11 letters needs 11 * (17.85 + 6) = 262.35 but has
    // 0.65 * 300 = 195, so the scale is about 0.74 and the font drops from 23.8 to about 17.7. A
    // word of 6 letters needs 143.1 and keeps its size, since the scale never exceeds 1.
    const scale = Math.min(1, ((Number.parseFloat(room) / 100) * (width - EDGES)) / needed);
    const fontSize = size * width * scale;
    return (
      <PrimaryText
        allowFontScaling={false}
        style={[
          styles.line,
          { fontSize, lineHeight: fontSize * 1.3, letterSpacing: letterSpacing * scale, width: room },
          isHeavy && styles.heavy,
        ]}
      >
        {text}
      </PrimaryText>
    );
  };
  // The framed bands share the height as 1.3 to 2 to 1.3.
  const bands = (
    <>
      {!isBold && (
        <>
          <View style={[styles.band, styles.narrow]}>
            <PrimaryText style={[styles.heading, { fontFamily: table['font-family-GlacialIndifference'] }]}>
              MEMORY BOX
            </PrimaryText>
          </View>
          <View style={[styles.rule, styles.short]} />
        </>
      )}
      <View style={[styles.band, !isBold && styles.wide]}>{line('title', title)}</View>
      <View style={[styles.rule, isBold ? styles.long : styles.short]} />
      <View style={[styles.band, !isBold && styles.narrow]}>{line('subtitle', subtitle)}</View>
    </>
  );
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.label, isBold ? styles.blackEdge : styles.thinEdge]}
    >
      {isBold ? (
        <View style={styles.area}>{bands}</View>
      ) : (
        <View style={[styles.area, styles.frame]}>
          <View style={[styles.area, styles.frame]}>{bands}</View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { width: '100%', aspectRatio: 1.5, backgroundColor: 'white' },
  blackEdge: { borderWidth: 8, borderColor: 'black', boxShadow: '0 2px 4px rgba(0,0,0,0.5)' },
  thinEdge: { borderWidth: 1, borderColor: '#efefef', boxShadow: '0 2px 2px rgba(0,0,0,0.5)' },
  area: { flex: 1, margin: 8, alignItems: 'center' },
  frame: { alignSelf: 'stretch', borderWidth: 1, borderColor: '#201e1e' },
  band: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  narrow: { flex: 1.3 },
  wide: { flex: 2 },
  rule: { height: 1, backgroundColor: INK },
  short: { width: 75 },
  long: { width: '90%' },
  heading: { fontSize: 18, letterSpacing: 4, color: INK, textAlign: 'center' },
  line: { color: INK, textAlign: 'center' },
  heavy: { fontWeight: 'bold' },
});
