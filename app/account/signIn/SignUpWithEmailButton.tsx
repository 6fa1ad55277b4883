import { EmailIcon } from '@/components/Icons/SignInIcons';
import { useTable } from '@/components/theme/ThemeProvider';
import { translate } from '@/core/texts/translate';
import { SignInButton } from './SignInButton';

interface SignUpWithEmailButtonProps {
  colourStyle?: 'default' | 'green';
  onPress: () => void;
}

/** Whether there is an account already comes out on the screens that it opens. */
export function SignUpWithEmailButton({ colourStyle = 'default', onPress }: SignUpWithEmailButtonProps) {
  const green = useTable()['button-1-color'];
  return (
    <SignInButton
      Icon={EmailIcon}
      label={translate('app_components:SignUpWithEmailButton.label')}
      colors={{ background: colourStyle === 'green' ? green : 'black', ink: 'white' }}
      onPress={onPress}
    />
  );
}
