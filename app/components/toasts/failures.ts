import { getColor } from '@/components/theme/colors';
import { failureText } from '@/core/backend/ServiceError';
import { addToast } from './slice';

export const errorToast = (message: string) =>
  addToast({ message, backgroundColor: getColor('ERROR_COLOR'), textColor: '#fff', expiry: 3000 });

/** Tells the member why a call of the backend failed. */
export const failureToast = (failure: unknown) => errorToast(failureText(failure));
