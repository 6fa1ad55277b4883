import LibraryWheel, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform, Pressable, StyleSheet, Text } from 'react-native';
import type { DateWheelProps, DateWheels } from './types';

const WheelOfIos = ({ label, date, onChange, color }: DateWheelProps) => (
  <LibraryWheel
    accessibilityLabel={label}
    mode="date"
    display="spinner"
    value={date}
    onValueChange={(_, chosen) => onChange(chosen)}
    textColor={color}
    style={styles.wheel}
  />
);

/** Android has its wheel only in a dialog of its own. */
function DialogOfAndroid({ label, date, onChange, color }: DateWheelProps) {
  const open = () =>
    DateTimePickerAndroid.open({
      mode: 'date',
      display: 'spinner',
      value: date,
      onValueChange: (_, chosen) => onChange(chosen),
    });
  const day = date.toLocaleDateString(undefined, { dateStyle: 'long' });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityValue={{ text: day }}
      onPress={open}
      style={styles.dialogButton}
    >
      <Text style={[styles.day, { color, borderColor: color }]}>{day}</Text>
    </Pressable>
  );
}

export const { DateWheel } = {
  DateWheel: Platform.OS === 'ios' ? WheelOfIos : DialogOfAndroid,
} satisfies DateWheels;

const styles = StyleSheet.create({
  wheel: { alignSelf: 'center' },
  dialogButton: { alignSelf: 'center', justifyContent: 'center', height: 120 },
  day: { fontSize: 22, paddingVertical: 8, borderBottomWidth: 1 },
});
