/*
 * Lays out the kit's buttons in three sections, with variants that have no handler or are inactive
 * or busy. Those with a handler share one counter, so a test can press a whole series and compare
 * the total. The labels are the names by which tests find the buttons, and two of the sections are
 * also compared as pictures, so a new label, order or button shows up there too.
 */
import { useState } from 'react';
import {
  Button4,
  Button5,
  ButtonLined,
  ButtonPrimary,
  ButtonPulldown,
  ButtonSecondary,
  ButtonTertiary,
} from '@/components/buttons';
import { CircleAddButton } from '@/components/buttons/CircleAddButton';
import { ShareButton } from '@/components/buttons/ShareButton';
import { ScrollSafeTouchableOpacity } from '@/components/ScrollSafeTouchableOpacity';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { Section } from '../Section';

/** Every button counts its presses in the line at the top. */
export function Buttons() {
  const [presses, setPresses] = useState(0);
  // Adds to the count of the last render, so a press has to be drawn before the next one counts.
  // Two presses within one render would both turn 3 into 4.
  const press = () => setPresses(presses + 1);
  // The inactive and busy variants mostly do get the handler: if the count stays the same, the
  // button itself has held the press back. Those without a handler show that a press on them does
  // no harm.
  return (
    <>
      <Section title="Main buttons">
        <PrimaryText testID="presses">{`${presses} presses`}</PrimaryText>
        <ButtonPrimary onPress={press}>Next</ButtonPrimary>
        <ButtonPrimary onPress={press} styleType="light-green" type="small">
          Mint
        </ButtonPrimary>
        <ButtonPrimary>No handler</ButtonPrimary>
        <ButtonPrimary onPress={press} inactive>
          Inactive
        </ButtonPrimary>
        <ButtonPrimary onPress={press} isLoading>
          Busy
        </ButtonPrimary>
        <ScrollSafeTouchableOpacity accessibilityRole="button" onPress={press}>
          <PrimaryText>Not pressed by scrolling</PrimaryText>
        </ScrollSafeTouchableOpacity>
        <ButtonPrimary onPress={press}>Jetzt kostenpflichtig bestellen</ButtonPrimary>
        <ButtonPrimary onPress={press} numberOfLines={2}>
          Mitgliedschaft für drei Monate unterbrechen
        </ButtonPrimary>
      </Section>
      <Section title="Second buttons">
        <ButtonSecondary onPress={press}>Later</ButtonSecondary>
        <ButtonSecondary onPress={press} type="small">
          As wide as its label
        </ButtonSecondary>
        <ButtonSecondary>Second without handler</ButtonSecondary>
        <ButtonSecondary onPress={press} isLoading>
          Second busy
        </ButtonSecondary>
      </Section>
      <Section title="Other buttons">
        <ButtonLined onPress={press}>Lined</ButtonLined>
        <ButtonPulldown onPress={press} icon="checkmark">
          Size
        </ButtonPulldown>
        <ButtonPulldown onPress={press} isLoading>
          Size busy
        </ButtonPulldown>
        <Button4 onPress={press}>Outlined</Button4>
        <Button5 onPress={press} icon="checkmark">
          Status
        </Button5>
        <ButtonTertiary onPress={press}>Tertiary</ButtonTertiary>
        <ShareButton onPress={press}>Share</ShareButton>
        <ShareButton>Nothing to share</ShareButton>
        <CircleAddButton accessibilityLabel="Add" onPress={press} />
        <CircleAddButton accessibilityLabel="Confirm" isEditing size="small" onPress={press} />
        <CircleAddButton accessibilityLabel="Adding" isLoading />
      </Section>
    </>
  );
}
