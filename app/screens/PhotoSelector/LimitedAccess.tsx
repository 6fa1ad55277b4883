import { StyleSheet, View } from 'react-native';
import { PressableHaptic } from '@/components/PressableHaptic';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { translate } from '@/core/texts/translate';
import { photoLibrary } from '@/platform/photoLibrary';

const changeAccess = () => {
  photoLibrary.changeAccess().catch((error) => console.error('The choice of photos does not open', error));
};

/** Tells why photos are missing, and how to see them. */
export function LimitedAccess() {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.strip}>
      <PrimaryText type="label" style={styles.text}>
        {translate('app_momentSelector:PhotoSelector.access.limited.text')}
      </PrimaryText>
      <PressableHaptic onPress={changeAccess} style={styles.button}>
        <PrimaryText type="body-bold" style={styles.label}>
          {translate('app_momentSelector:PhotoSelector.access.limited.button')}
        </PrimaryText>
      </PressableHaptic>
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: 16,
      backgroundColor: table['expanded-background-color-1'],
    },
    text: { flex: 1 },
    button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
    label: { color: table['colors-green'] },
  });
