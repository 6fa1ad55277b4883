import { useSyncExternalStore } from 'react';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { translate } from '@/core/texts/translate';
import type { Choice } from './choice';

function titleOf(chosen: number, wanted: number): string {
  const title = 'app_momentSelector:PhotoSelector.title';
  if (chosen && wanted) return translate(`${title}.chosenOf`, { chosen, count: wanted });
  if (chosen) return translate(`${title}.chosen`, { count: chosen });
  return wanted ? translate(`${title}.wanted`, { count: wanted }) : translate(`${title}.any`);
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
