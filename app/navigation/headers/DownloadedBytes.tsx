import { PrimaryText } from '@/components/Text/PrimaryText';
import { formatBytes } from '@/core/device/byteSize';
import { useAppSelector } from '@/core/store/hooks';
import { buildConfig } from '@/platform/buildConfig';

/** What photos have cost the member's data plan, for those who work on the app. */
export function DownloadedBytes() {
  const total = useAppSelector(({ uploader }) => uploader.totalDownloadedBytes);
  if (buildConfig.get('FOTELLA_VARIANT') !== 'debug') return null;
  return <PrimaryText>{formatBytes(total)}</PrimaryText>;
}
