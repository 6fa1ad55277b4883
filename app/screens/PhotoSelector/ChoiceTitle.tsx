import { useSyncExternalStore } from 'react';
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
    <PrimaryText type="header-1" role="heading" aria-live="polite" style={{ fontWeight: 'bold' }}>
      {titleOf(length, wanted)}
    </PrimaryText>
  );
}
