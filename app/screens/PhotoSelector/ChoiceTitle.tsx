import { useSyncExternalStore } from 'react';
import { PrimaryText } from '@/components/Text/PrimaryText';
import type { Choice } from './choice';

const photos = (count: number) => `${count} ${count === 1 ? 'photo' : 'photos'}`;

function titleOf(count: number, wanted: number): string {
  if (count && wanted) return `${count} of ${photos(wanted)}`;
  if (count) return photos(count);
  return wanted ? `Choose ${photos(wanted)}` : 'Choose photos';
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
