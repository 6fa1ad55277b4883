import { StyleSheet } from 'react-native';
import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { Pressable } from '@/components/Pressable';
import { Spinner } from '@/components/Spinner';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { teal } from '@/components/theme/colors';
import { trackEvent } from '@/core/analytics/tracker';
import { photoBookService } from '@/core/backend/catalogue';
import { IStoryStatus } from '@/core/enumerations';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';
import { selectPhotoBookById } from '@/photoBooks/photoBooks/selectors';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { dialogs } from '@/platform/dialogs';
import { random } from '@/platform/random';

interface CopyAndEditPhotoBookButtonProps {
  photoBookId: string;
  onCopied: () => void;
}

/** Until a copy is answered, another press asks for the same one: it may have been made. */
const copyIds = new Map<string, string>();

async function copy(photoBookId: string): Promise<void> {
  const copyId = copyIds.get(photoBookId) ?? random.uuid();
  copyIds.set(photoBookId, copyId);
  await photoBookService.copyPhotoBook(photoBookId, copyId);
  copyIds.delete(photoBookId);
}

function tell(error: unknown, photoBookId: string): void {
  if (error instanceof Abandoned) return;
  trackEvent('copy_photo_book_error', { photoBookId });
  trackEvent('user_error', {
    screen: 'PhotoBookDetails',
    error_message: 'Could not copy photo book',
    photoBookId,
  });
  const text = (name: string) => translate(`app_alerts:PhotoBook.CopyBook.Error.${name}`);
  dialogs.alert(text('title'), text('message'));
}

/** A book that was ordered stays as it is; its copy can be changed. */
export function CopyAndEditPhotoBookButton({ photoBookId, onCopied }: CopyAndEditPhotoBookButtonProps) {
  const isClosed = useAppSelector(
    (state) => selectPhotoBookById(state, photoBookId)?.status === IStoryStatus.Closed,
  );
  const [isCopying, run] = useSingleRun();
  if (!isClosed) return null;
  const label = translate('app_photobooks:EditSpread.CopyAndEdit.button.label');
  const press = () => {
    trackEvent('copy_photo_book', { photoBookId });
    run(() => copy(photoBookId).then(onCopied, (error) => tell(error, photoBookId)));
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-busy={isCopying}
      onPress={press}
      style={styles.pill}
    >
      {isCopying ? (
        <Spinner size="small" color="white" />
      ) : (
        <>
          <BitmapIcon icon="copy" tintColor="white" iconStyle={styles.icon} />
          <PrimaryText type="label" fill="white" style={styles.label}>
            {label}
          </PrimaryText>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 120,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginRight: 8,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: teal,
  },
  icon: { width: 15, height: 15 },
  label: { fontWeight: 'bold', textTransform: 'uppercase' },
});
