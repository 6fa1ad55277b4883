import { buildConfig } from '../buildConfig';

const SAMPLES = 'ph://samples/';

/** Undefined when the address is none of a sample photo. */
export async function readSample(address: string, isSmall = false): Promise<Blob | undefined> {
  if (!address.startsWith(SAMPLES)) return undefined;
  const file = address.slice('ph://'.length);
  const path = isSmall ? file.replace(/[^/]*$/, 'small') : file;
  const answer = await fetch(`${buildConfig.get('CLOUD_URL')}/${path}`);
  return answer.ok ? answer.blob() : undefined;
}
