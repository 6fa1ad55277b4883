import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { getColor } from '@/components/theme/colors';

/** In points: a narrower place has no room for words. */
const READABLE = 80;

interface PhotoNoticeProps {
  icon: ReactNode;
  text: string;
  /** Of the place. */
  width: number;
}

/** Stands in a place in which no photo can be drawn. */
export const PhotoNotice = ({ icon, text, width }: PhotoNoticeProps) => (
  <View accessible accessibilityLabel={text} style={styles.notice}>
    {icon}
    {width >= READABLE && (
      <PrimaryText type="detail-text" fill={getColor('DARK_GRAY')} style={styles.text}>
        {text}
      </PrimaryText>
    )}
  </View>
);

const styles = StyleSheet.create({
  notice: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    overflow: 'hidden',
    backgroundColor: getColor('TINT_GRAY'),
  },
  text: { textAlign: 'center' },
});
