import { fotellaAPIRequest } from '@/core/backend/catalogue';
import type { ServiceError } from '@/core/backend/ServiceError';

/** The code as the shop writes it, when this member may use it. Otherwise fails as `getPackagesForCouponCode` does. */
export async function validateCouponCodeForUser(code: string): Promise<string> {
  const verification = await fotellaAPIRequest
    .validateCouponCodeForUser(code)
    .catch((failure: ServiceError) => {
      throw failure.data ?? failure;
    });
  return verification.code ?? '';
}

/** The code with which the member invites friends; '' when it cannot be told. */
export const getUsersMGMCode = (): Promise<string> =>
  fotellaAPIRequest.getPersonalCouponCode().then(
    ({ code }) => code ?? '',
    () => '',
  );
