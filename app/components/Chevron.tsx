import { type GestureResponderEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { translate } from '@/core/texts/translate';
import { Drawing, Line } from './Icons/Drawing';

interface ChevronProps {
  color?: string;
  /** In degrees, from pointing left. */
  angle?: number;
  chevronWidth?: number;
  chevronHeight?: number;
  /** Makes it a way back, with room for a thumb. */
  onPress?: (event: GestureResponderEvent) => void;
  /** Of the whole pressable area, where there is one. */
  style?: StyleProp<ViewStyle>;
}

export function Chevron({
  color,
  angle = 0,
  chevronWidth = 16,
  chevronHeight = 16,
  onPress,
  style,
}: ChevronProps) {
  const turned = { transform: [{ rotate: `${angle}deg` }] };
  const drawing = (
    <Drawing
      width={chevronWidth}
      height={chevronHeight}
      viewBox="4 4 16 16"
      style={onPress ? turned : [turned, style]}
    >
      <Line d="M14.5 7L9.5 12L14.5 17" stroke={color ?? 'black'} strokeWidth={2} />
    </Drawing>
  );
  if (!onPress) return drawing;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate('app_photobooks:photobook_label')}
      testID="go_back_button"
      onPress={onPress}
      style={[styles.area, style]}
    >
      {drawing}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { height: 44, minWidth: 44, alignItems: 'flex-start', justifyContent: 'center' },
});
