import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';
import type { Choice } from './choice';

function titleOf(chosen: number, wanted: number): string {
  // More than an order has prints may be chosen: they are at hand when it is filled.
  if (chosen && chosen <= wanted) {
    return translate('app_momentSelector:PhotoSelector.title.chosenOf', { chosen, count: wanted });
  }
  if (chosen) return translate('app_momentSelector:PhotoSelector.title.chosen', { count: chosen });
  if (wanted) return translate('app_momentSelector:PhotoSelector.title.wanted', { count: wanted });
  return translate('app_momentSelector:PhotoSelector.title.any');
}

interface ChoiceTitleProps {
  choice: Choice;
  /** 0 when any number is fine. */
  wanted: number;
}

/** How far the member has come. */
export function ChoiceTitle({ choice, wanted }: ChoiceTitleProps) {
  const { length } = useSyncExternalStore(choice.subscribe, choice.items);
  return (
    <PrimaryText
      type="header-1"
      role="heading"
      aria-live="polite"
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.6}
      style={styles.title}
    >
      {titleOf(length, wanted)}
    </PrimaryText>
  );
}

const styles = StyleSheet.create({ title: { flexShrink: 1, fontWeight: 'bold', textAlign: 'center' } });
