/*
 * Opens a sheet by name and can ask for a second one while the first is still closing. The name is
 * also the key, so a new request mounts a new sheet and does not change the old one.
 */
import { useState } from 'react';
import { ButtonPrimary, ButtonSecondary } from '@/components/buttons';
import { SlideModal } from '@/components/SlideModal/SlideModal';
import { ScriptText } from '@/components/Text/ScriptText';

/** Shows one sheet at a time, each from its request until it reports that it has gone. */
export function Sheets() {
  const [request, setRequest] = useState('');
  const [dismissed, setDismissed] = useState(false);

  const ask = (next: string) => {
    // Without this the next sheet would be mounted as already dismissed.
    setDismissed(false);
    setRequest(next);
  };
  const askWhileClosing = () => {
    setDismissed(true);
    // The first sheet gets 100 ms to begin closing before the second takes its place.
    setTimeout(() => ask('Second sheet'), 100);
  };
  return (
    <>
      <ButtonSecondary onPress={() => ask('First sheet')} style={{ marginVertical: 8 }}>
        Open a sheet
      </ButtonSecondary>
      {request !== '' && (
        <SlideModal
          label={request}
          key={request}
          showModal
          dismissModal={dismissed}
          onHideCallback={() => setRequest('')}
        >
          <ScriptText style={{ padding: 24 }}>{request}</ScriptText>
          <ButtonPrimary onPress={askWhileClosing}>Close and ask for another</ButtonPrimary>
        </SlideModal>
      )}
    </>
  );
}
