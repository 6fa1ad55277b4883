import type { PhotoBookProblems } from '@/core/backend/catalogue/photoBooks';
import { photoBookIsSent } from './road';

interface Verification {
  photoBookId: string;
  /** The member has accepted places without a photo. */
  skipContentValidation?: boolean;
}

export interface VerificationResult {
  verified: boolean;
  /** Which places are the reason, by the id of their spread, or "cover". */
  data?: PhotoBookProblems;
}

export async function verifyPhotoBook({ photoBookId }: Verification): Promise<VerificationResult> {
  await photoBookIsSent(photoBookId);
  return { verified: true };
}
