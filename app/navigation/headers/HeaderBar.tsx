import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ArrowBackIcon } from '@/components/Icons/ArrowBackIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { useTexts } from '@/core/texts/useTexts';
import { HeaderPressable } from './HeaderButtons';
import { titleText } from './HeaderTitles';
import { useOnce } from './useOnce';

interface HeaderBarProps {
  title: string;
  onBack: () => void;
  backDisabled?: boolean;
  backgroundColor?: string;
  color?: string;
  right?: ReactNode;
  /** Leaves the bar without its parts. */
  isEmpty?: boolean;
}

/** The header of the flows that draw their own. */
export function HeaderBar({
  title,
  onBack,
  backDisabled,
  backgroundColor,
  color,
  right,
  isEmpty,
}: HeaderBarProps) {
  const { top } = useSafeAreaInsets();
  const table = useTable();
  useTexts();
  const leave = useOnce(onBack);
  const ink = color ?? table['themed-text'];
  return (
    <View style={{ paddingTop: top, backgroundColor: backgroundColor ?? table.background }}>
      <View style={styles.row}>
        {!isEmpty && (
          <>
            <View style={styles.side}>
              <HeaderPressable
                label={translate('app_photobooks:photobook_label')}
                testID="go_back_button"
                disabled={backDisabled}
                onPress={leave}
              >
                <ArrowBackIcon stroke={ink} />
              </HeaderPressable>
            </View>
            <PrimaryText type="title-placeholder" accessibilityRole="header" numberOfLines={1} fill={ink}>
              {titleText(title)}
            </PrimaryText>
            <View style={[styles.side, styles.right]}>{right}</View>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', alignItems: 'center' },
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
});
