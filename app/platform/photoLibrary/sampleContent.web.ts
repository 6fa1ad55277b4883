import { buildConfig } from '../buildConfig';

/** Undefined when the address is none of a sample photo. */
export async function readSample(address: string): Promise<Blob | undefined> {
  if (!address.startsWith('ph://samples/')) return undefined;
  const answer = await fetch(`${buildConfig.get('CLOUD_URL')}/${address.slice('ph://'.length)}`);
  return answer.ok ? answer.blob() : undefined;
}
