import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlackAndWhiteIcon } from '@/components/Icons/BlackAndWhiteIcon';
import { CropIcon } from '@/components/Icons/CropIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { translate } from '@/core/texts/translate';

interface EditButtonProps {
  label: string;
  disabled: boolean;
  /** Of a button that stays on or off. */
  isOn?: boolean;
  onPress: () => void;
  children: ReactNode;
}

const EditButton = ({ label, disabled, isOn, onPress, children }: EditButtonProps) => (
  <PressableHaptic
    role={isOn === undefined ? 'button' : 'checkbox'}
    accessibilityLabel={label}
    aria-checked={isOn}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled]}
  >
    {children}
  </PressableHaptic>
);

interface EditBarProps {
  disabled: boolean;
  isGrey: boolean;
  onGrey: () => void;
  onCrop: () => void;
}

export const EditBar = ({ disabled, isGrey, onGrey, onCrop }: EditBarProps) => (
  <View style={styles.bar}>
    <EditButton
      label={translate('app_screens:PhotoEditor.black_white')}
      disabled={disabled}
      isOn={isGrey}
      onPress={onGrey}
    >
      <BlackAndWhiteIcon stroke={isGrey ? '#C3F3E3' : 'white'} />
    </EditButton>
    <EditButton label={translate('app_screens:PhotoEditor.crop')} disabled={disabled} onPress={onCrop}>
      <CropIcon stroke="white" />
    </EditButton>
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  button: { width: 80, height: 80, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
});
