import { fotellaAPIRequest } from '@/core/backend/catalogue';

/** The code as the shop writes it, when this member may use it. */
export const validateCouponCodeForUser = async (code: string): Promise<string> =>
  (await fotellaAPIRequest.validateCouponCodeForUser(code)).code ?? '';

/** The code with which the member invites friends; '' when it cannot be told. */
export const getUsersMGMCode = (): Promise<string> =>
  fotellaAPIRequest.getPersonalCouponCode().then(
    ({ code }) => code ?? '',
    () => '',
  );
