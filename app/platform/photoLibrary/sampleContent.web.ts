import { buildConfig } from '../buildConfig';
import { DownloadError } from '../files/DownloadError';

const SAMPLES = 'ph://samples/';

/** Undefined when the address is none of a sample photo, or the photo is gone. One out of reach is not gone. */
export async function readSample(address: string, isSmall = false): Promise<Blob | undefined> {
  if (!address.startsWith(SAMPLES)) return undefined;
  const file = address.slice('ph://'.length);
  const path = isSmall ? file.replace(/[^/]*$/, 'small') : file;
  const answer = await fetch(`${buildConfig.get('CLOUD_URL')}/${path}`).catch(() => undefined);
  if (answer?.ok) return answer.blob();
  if (answer?.status === 404) return undefined;
  throw new DownloadError(answer?.status);
}
