import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { Abandoned } from '@/platform/cloud/Abandoned';

/**
 * A check to make after each wait of what was asked for on this screen. It fails with `Abandoned` when another screen
 * is in front by now: the member has gone back, and nothing may go on without them.
 */
export function useStillHere(): () => void {
  const navigation = useNavigation();
  return useCallback(() => {
    if (!navigation.isFocused()) throw new Abandoned('The member has left the screen');
  }, [navigation]);
}
