import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { useAppSelector } from '@/core/store/hooks';
import type { ScreenProps } from '@/navigation/routes/params';
import { selectTemplateById } from '@/photoBooks/layouts/slice';
import { isEditable } from '@/photoBooks/model/bookKinds';
import { selectPageOrCover, selectPhotoBookById } from '@/photoBooks/photoBooks/selectors';
import { monitoring } from '@/platform/watchers';
import { PageEditor } from './PageEditor';

/** One spread, or the cover. It closes when that was deleted, or when the book was ordered elsewhere. */
export function PhotoBookEditSpreadScreen({
  route,
  navigation,
}: ScreenProps<'photoBook-details-editSpread'>) {
  const { photoBookId, pageId, pageSide, isCover } = route.params;
  const photoBook = useAppSelector((state) => selectPhotoBookById(state, photoBookId));
  const page = useAppSelector((state) => selectPageOrCover(state, photoBookId, isCover ? '' : pageId));
  const template = useAppSelector((state) => selectTemplateById(state, page?.tId));
  const table = useTable();
  const isThere = photoBook && page && template && isEditable(photoBook);
  useEffect(() => {
    const data = { photoBookId, pageId };
    monitoring.breadcrumb({
      category: 'Page',
      message: 'Viewing - PhotoBookEditSpread',
      level: 'info',
      data,
    });
  }, [photoBookId, pageId]);
  // What is open over it goes first.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isThere && isFocused) navigation.goBack();
  }, [isThere, isFocused, navigation]);
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      {isThere && <PageEditor photoBook={photoBook} page={page} template={template} pageSide={pageSide} />}
    </OfflineBannerContainer>
  );
}
