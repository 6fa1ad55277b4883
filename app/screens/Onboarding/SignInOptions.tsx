import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { readLastSignInOption, type SignInOption } from '@/account/signIn/lastSignInOption';
import { SignInButtons } from '@/account/signIn/SignInButtons';
import { platformName } from '@/platform/device';
import { LastUsedOption } from './LastUsedOption';

const available = (): SignInOption[] =>
  platformName() === 'ios' ? ['apple', 'google', 'email'] : ['google', 'email'];

/** Undefined until it is known: buttons that change places would be pressed by mistake. */
function useShownOptions(): [options: SignInOption[] | undefined, showAll: () => void] {
  const [options, setOptions] = useState<SignInOption[]>();
  const showAll = () => setOptions(available());
  useEffect(() => {
    readLastSignInOption().then((last) => {
      const lastUsed = available().filter((option) => option === last);
      setOptions(lastUsed.length > 0 ? lastUsed : available());
    });
  }, []);
  return [options, showAll];
}

interface SignInOptionsProps {
  busyWith?: string;
  onChoose: (option: SignInOption) => void;
}

/** All ways to sign in; for who has signed in here before, only theirs, and a way to the others. */
export function SignInOptions({ busyWith, onChoose }: SignInOptionsProps) {
  const [options = [], showAll] = useShownOptions();
  const [first, ...others] = options;
  return (
    <View style={styles.options}>
      <SignInButtons options={options} busyWith={busyWith} onChoose={onChoose} />
      {first && others.length === 0 && <LastUsedOption option={first} onShowAll={showAll} />}
    </View>
  );
}

const styles = StyleSheet.create({ options: { width: '100%', alignItems: 'center', gap: 18 } });
