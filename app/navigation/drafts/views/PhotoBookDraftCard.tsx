import { StyleSheet } from 'react-native';
import { formatDate } from '@/core/dates/dateTexts';
import { DraftStatus } from '@/core/enumerations';
import { useAppSelector } from '@/core/store/hooks';
import { inTitleCase } from '@/core/texts/inTitleCase';
import { translate } from '@/core/texts/translate';
import { titleOfBook } from '@/photoBooks/model/bookTexts';
import { getCurrentPagesForPhotoBook } from '@/photoBooks/model/pages';
import { selectPhotoBookById } from '@/photoBooks/photoBooks/selectors';
import { PhotoBookCoverPreview } from '@/photoBooks/views/PhotoBookCoverPreview';
import type { DraftItem } from '../types';
import { DraftText } from './DraftText';
import { DraftTexts } from './DraftTexts';

const text = (key: string, values?: object) =>
  translate(`app_screens:Drafts.DraftItem.${key}`, { ...values });

/** A photo book: what it is called, how many pages it has, and its cover. */
export function PhotoBookDraftCard({ draftItem }: { draftItem: DraftItem }) {
  const { editorId, status, updatedAt } = draftItem;
  const photoBook = useAppSelector((state) => selectPhotoBookById(state, editorId));
  const isClosed = status === DraftStatus.CLOSED;
  return (
    <>
      <DraftTexts
        draftItem={draftItem}
        title={titleOfBook(photoBook) || inTitleCase(text('PhotoBook.new.label'))}
        tags={photoBook?.metadata?.pictureOrderId ? ['photo_book', 'subscription'] : ['photo_book']}
      >
        {isClosed && <DraftText type="label">{text('PhotoBook.closed')}</DraftText>}
        {!isClosed && photoBook && (
          <DraftText type="label">
            {text('PhotoBook.inProgress', { pages: getCurrentPagesForPhotoBook(photoBook) })}
          </DraftText>
        )}
        {isClosed && updatedAt && (
          <DraftText type="label">
            {text('updated', { date: formatDate(updatedAt, 'MMM DD, YYYY') })}
          </DraftText>
        )}
      </DraftTexts>
      <PhotoBookCoverPreview photoBookId={editorId} style={styles.cover} />
    </>
  );
}

const styles = StyleSheet.create({ cover: { width: 90, height: 90, marginRight: 10 } });
