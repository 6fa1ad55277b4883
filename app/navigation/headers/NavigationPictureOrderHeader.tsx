import type { StackHeaderProps } from '@react-navigation/stack';
import { useAppSelector } from '@/core/store/hooks';
import { selectPlaceholderItemUploadCount } from '@/media/uploader/slice';
import { isOpen } from '../go';
import { HeaderBar } from './HeaderBar';

/** The member stays on the step while a sheet shows how its placeholder photos upload. */
export function NavigationPictureOrderHeader({ navigation, options }: StackHeaderProps) {
  const isUploading = useAppSelector(selectPlaceholderItemUploadCount) > 0;
  // Who signs out meanwhile finds no sheet when they return, and perhaps a count that has stood still.
  const isHeld = isUploading && isOpen('UploadPictureOrderModal');
  return <HeaderBar title={options.title ?? ''} onBack={navigation.goBack} isEmpty={isHeld} />;
}
