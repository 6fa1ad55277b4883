import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';

/** In points: a narrower place has no room for words. */
const READABLE = 80;

interface PhotoNoticeProps {
  icon: ReactNode;
  text: string;
  /** Of the place. */
  width: number;
  /** Answers presses on the words only: those beside them are for the place. */
  onPress?: () => void;
}

/** Stands in a place in which no photo can be drawn. */
export function PhotoNotice({ icon, text, width, onPress }: PhotoNoticeProps) {
  const content = (
    <>
      {icon}
      {width >= READABLE && (
        <PrimaryText type="detail-text" fill={getColor('DARK_GRAY')} style={styles.text}>
          {text}
        </PrimaryText>
      )}
    </>
  );
  return (
    <View accessible={!onPress} accessibilityLabel={onPress ? undefined : text} style={styles.notice}>
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text}
          onPress={onPress}
          style={styles.content}
        >
          {content}
        </Pressable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: getColor('TINT_GRAY'),
  },
  content: { alignItems: 'center', gap: 4, padding: 4 },
  text: { textAlign: 'center' },
});
