import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { ButtonSecondary } from '@/components/buttons/ButtonSecondary';
import { MenuSection } from '@/components/Menu/MenuSection';

interface BlockProps {
  title: string;
  children: ReactNode;
  onSave: () => void;
  onReset: () => void;
}

/** Fields that are reset together. "Save" keeps those of the whole page. */
export const Block = ({ title, children, onSave, onReset }: BlockProps) => (
  <MenuSection title={title}>
    <View style={styles.fields}>
      {children}
      <View style={styles.buttons}>
        <ButtonPrimary onPress={onSave} style={styles.button}>
          Save
        </ButtonPrimary>
        <ButtonSecondary onPress={onReset} style={styles.button}>
          Reset
        </ButtonSecondary>
      </View>
    </View>
  </MenuSection>
);

const styles = StyleSheet.create({
  fields: { padding: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 8 },
  button: { flex: 1, width: 'auto' },
});
