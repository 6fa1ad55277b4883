import { ScreenMessage } from '@/navigation/ScreenMessage';
import type { PermissionStatus } from '@/platform/permissions/types';
import { systemLinks } from '@/platform/systemLinks';

interface NoAccessProps {
  access: PermissionStatus;
  onAsk: () => void;
}

const openSettings = () => {
  systemLinks.openSettings().catch((error) => console.error('The settings do not open', error));
};

/** In place of the photos that the member has not opened to the app. */
export const NoAccess = ({ access, onAsk }: NoAccessProps) => (
  <ScreenMessage
    title="Your photos stay yours"
    text={
      access === 'denied'
        ? 'Fotella shows the photos of your phone here, so that you can choose the ones to print. Nothing is sent before you say so.'
        : 'Fotella may not see the photos on your phone. You can change that in the settings.'
    }
    button={access === 'denied' ? 'Show my photos' : 'Open settings'}
    onPress={access === 'denied' ? onAsk : openSettings}
  />
);
