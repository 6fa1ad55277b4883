import { PrimaryText } from '@/components/Text/PrimaryText';
import { formatBytes } from '@/core/device/byteSize';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  clearDownloadedBytesTotal,
  clearUploadedBytesTotal,
  selectTotalDownloadedBytes,
  selectTotalUploadedBytes,
} from '@/media/uploader/slice';
import { buildConfig } from '@/platform/buildConfig';
import { HeaderPressable } from './HeaderButtons';
import { ThemedNavigationLogoHeader } from './HeaderTitles';

// What photos cost the member's data plan, for those who work on the app. A press starts to count anew.

const isDebugBuild = () => buildConfig.get('FOTELLA_VARIANT') === 'debug';

interface ByteTotalProps {
  bytes: number;
  label: string;
  onPress: () => void;
}

const ByteTotal = ({ bytes, label, onPress }: ByteTotalProps) => (
  <HeaderPressable label={`${label} ${formatBytes(bytes)}`} onPress={onPress}>
    <PrimaryText>{formatBytes(bytes)}</PrimaryText>
  </HeaderPressable>
);

export function ThemedNavigationLogoHeader_New({ showLogo = false }: { showLogo?: boolean }) {
  const dispatch = useAppDispatch();
  const bytes = useAppSelector(selectTotalDownloadedBytes);
  if (isDebugBuild()) {
    return (
      <ByteTotal label="Downloaded" bytes={bytes} onPress={() => dispatch(clearDownloadedBytesTotal())} />
    );
  }
  return showLogo ? <ThemedNavigationLogoHeader /> : null;
}

export function UploadedBytes() {
  const dispatch = useAppDispatch();
  const bytes = useAppSelector(selectTotalUploadedBytes);
  if (!isDebugBuild() || bytes === 0) return null;
  return <ByteTotal label="Uploaded" bytes={bytes} onPress={() => dispatch(clearUploadedBytesTotal())} />;
}
