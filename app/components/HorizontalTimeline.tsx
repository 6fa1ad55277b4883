/*
 * Lays the events out in a row of equal columns, each with a circle between two halves of a line
 * and its texts below. `currentIndex` splits the row: events before it take the past colours, that
 * event and the later ones take the others. The halves of neighbouring columns meet and look like
 * one line.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from './Text/Text';
import { getColor } from './theme/colors';

interface TimelineEvent {
  /**
   * Also the React key, so it must differ between the events of one timeline.
   */
  title: string;
  subtitle: string;
  /**
   * Is handed the text style that centres the icon in the circle.
   */
  renderIcon?: (isPast: boolean, style: StyleProp<TextStyle>) => ReactNode;
}

interface HorizontalTimelineProps {
  events: TimelineEvent[];
  /** The events before it are past. */
  currentIndex: number;
  color: string;
  lineColor: string;
  pastColor: string;
  pastLineColor: string;
}

/** What happens one after another, and how far it is. */
export const HorizontalTimeline = ({ events, currentIndex, ...colors }: HorizontalTimelineProps) => (
  <View style={styles.row}>
    {events.map(({ title, subtitle, renderIcon }, index) => {
      const isPast = index < currentIndex;
      // Both halves in a column share its colour. With `currentIndex` 2, columns 0 and 1 are past,
      // and the line changes colour at the border between columns 1 and 2.
      const line = { backgroundColor: isPast ? colors.pastLineColor : colors.lineColor };
      const circle = isPast
        ? { backgroundColor: colors.pastColor, borderColor: colors.pastColor }
        : { backgroundColor: 'white', borderColor: colors.color };
      return (
        <View key={title} style={styles.event}>
          <View style={styles.marker}>
            <View style={[styles.line, line, index === 0 && styles.hidden]} />
            <View style={[styles.circle, circle]}>{renderIcon?.(isPast, styles.icon)}</View>
            <View style={[styles.line, line, index === events.length - 1 && styles.hidden]} />
          </View>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.subtitle}>{subtitle}</Text>
        </View>
      );
    })}
  </View>
);

/**
 * `hidden` uses opacity so that the outer halves keep their width and the first and last circles
 * stay centred over their texts.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  event: { flex: 1 },
  marker: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  line: { flex: 1, height: 2 },
  hidden: { opacity: 0 },
  circle: { width: 30, height: 30, borderRadius: 15, borderWidth: 1.2, justifyContent: 'center' },
  icon: { textAlign: 'center' },
  title: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
  subtitle: {
    fontSize: 11,
    lineHeight: 12,
    letterSpacing: 0.97,
    textAlign: 'center',
    color: getColor('FADED_TEXT'),
  },
});
