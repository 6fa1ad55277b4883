import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VectorIcon } from '@/components/Icons/VectorIcon';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';

/** Tells on request what is deleted with an account. */
export function RemovedData() {
  const styles = useThemedStyles(createStyles);
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={() => setExpanded(!isExpanded)}
        style={styles.question}
      >
        <PrimaryText type="link" style={styles.label}>
          {translate('app_screens:DeleteUserInfo_data_removal_expand_details_label')}
        </PrimaryText>
        <VectorIcon icon={isExpanded ? 'expand_less' : 'expand_more'} color={styles.label.color} />
      </Pressable>
      {isExpanded && (
        <PrimaryText style={styles.answer}>
          {translate('app_screens:DeleteUserInfo_data_removal_expanded_details')}
        </PrimaryText>
      )}
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    question: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
    label: { flexShrink: 1, color: table['themed-text'] },
    answer: { padding: 16, borderRadius: 8, backgroundColor: table['background-soft'] },
  });
