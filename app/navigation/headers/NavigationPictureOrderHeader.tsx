import type { StackHeaderProps } from '@react-navigation/stack';
import { useAppSelector } from '@/core/store/hooks';
import { selectPlaceholderItemUploadCount } from '@/media/uploader/slice';
import { HeaderBar } from './HeaderBar';

/** The member stays on the step while its placeholder photos upload. */
export function NavigationPictureOrderHeader({ navigation, options }: StackHeaderProps) {
  const isUploading = useAppSelector(selectPlaceholderItemUploadCount) > 0;
  return <HeaderBar title={options.title ?? ''} onBack={navigation.goBack} isEmpty={isUploading} />;
}
