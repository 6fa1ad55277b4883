import { Keyboard, Platform } from 'react-native';
import type { DeviceKeyboard } from './types';

// Only iOS says so before the keyboard moves.
const [shows, hides] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

export const keyboard: DeviceKeyboard = {
  dismiss: () => Keyboard.dismiss(),
  onHeight: (listener) => {
    const subscriptions = [
      Keyboard.addListener(shows, ({ endCoordinates }) => listener(endCoordinates.height)),
      Keyboard.addListener(hides, () => listener(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};
