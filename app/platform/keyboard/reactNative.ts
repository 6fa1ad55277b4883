import { Keyboard } from 'react-native';
import type { DeviceKeyboard } from './types';

export const keyboard: DeviceKeyboard = { dismiss: () => Keyboard.dismiss() };
