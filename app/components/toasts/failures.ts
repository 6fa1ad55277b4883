import { getColor } from '@/components/theme/colors';
import { failureText } from '@/core/backend/ServiceError';
import { store } from '@/core/store';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { addToast } from './slice';

export function errorToast(message: string): void {
  store.dispatch(
    addToast({ message, backgroundColor: getColor('ERROR_COLOR'), textColor: '#fff', expiry: 3000 }),
  );
}

/** Tells the member why a call of the backend failed, if anybody still waits for it. */
export function failureToast(failure: unknown): void {
  if (!(failure instanceof Abandoned)) errorToast(failureText(failure));
}
