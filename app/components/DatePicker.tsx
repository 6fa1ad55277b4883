import { isValid } from 'date-fns/isValid';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/Pressable';
import { translate } from '@/core/texts/translate';
import { animationDriver } from '@/platform/animationDriver';
import { backKey } from '@/platform/backKey';
import { DateWheel } from '@/platform/dateWheel';
import { PrimaryText } from './Text/PrimaryText';
import { useTable } from './theme/ThemeProvider';
import { useModality } from './useModality';

export type DatePickerResult = { type: 'dismissed'; date: null } | { type: 'submit'; date: Date };

interface DatePickerProps {
  display?: boolean;
  /** Where the wheel stands at the first opening; later ones find it as it was left. */
  date?: Date;
  /** The caller hides the sheet. */
  onSelectDate: (result: DatePickerResult) => void;
}

const BELOW_THE_SCREEN = 1000;

/** A sheet that asks for one day. */
export function DatePicker({ display = false, date, onSelectDate }: DatePickerProps) {
  const table = useTable();
  const [selected, setSelected] = useState(() => (date && isValid(date) ? date : new Date()));
  const [offset] = useState(() => new Animated.Value(BELOW_THE_SCREEN));
  const dismiss = () => onSelectDate({ type: 'dismissed', date: null });
  const onBack = useEffectEvent(dismiss);
  const layer = useModality(display, dismiss);
  const { bottom } = useSafeAreaInsets();
  const label = translate('kdl_programme:ProvideDOB.dateField.label');

  useEffect(() => {
    Animated.spring(offset, {
      toValue: display ? 0 : BELOW_THE_SCREEN,
      velocity: 1,
      tension: 2,
      friction: 8,
      ...animationDriver,
    }).start();
  }, [display, offset]);
  useEffect(() => {
    if (!display) return;
    return backKey.onBack(() => {
      onBack();
      return true;
    });
  }, [display]);

  if (!display) return null;
  return (
    <View
      ref={layer}
      accessibilityViewIsModal
      onAccessibilityEscape={dismiss}
      style={[StyleSheet.absoluteFill, styles.layer]}
    >
      <Pressable aria-hidden tabIndex={-1} onPress={dismiss} style={StyleSheet.absoluteFill} />
      <Animated.View
        role="dialog"
        aria-modal
        accessibilityLabel={label}
        style={[
          styles.sheet,
          {
            paddingBottom: bottom,
            borderColor: table['border-color'],
            backgroundColor: table['background-tertiary'],
            transform: [{ translateY: offset }],
          },
        ]}
      >
        <View style={styles.header}>
          <HeaderButton label={translate('app_common:cancel')} onPress={dismiss} />
          <HeaderButton
            label={translate('app_common:confirm')}
            onPress={() => onSelectDate({ type: 'submit', date: selected })}
          />
        </View>
        <DateWheel label={label} date={selected} onChange={setSelected} color={table['themed-text']} />
      </Animated.View>
    </View>
  );
}

const HeaderButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.headerButton}>
    <PrimaryText type="text">{label}</PrimaryText>
  </Pressable>
);

const styles = StyleSheet.create({
  layer: { zIndex: 2000, backgroundColor: 'rgba(0,0,0,0.6)' },
  sheet: { position: 'absolute', bottom: 0, width: '100%', borderTopWidth: StyleSheet.hairlineWidth },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  headerButton: { paddingHorizontal: 25, paddingVertical: 15 },
});
