import { auth } from '@/platform/auth';

/** Who is signed in now, by the sign-in service; '' when nobody is. */
export const getUserId = (): string => auth.current()?.uid ?? '';
