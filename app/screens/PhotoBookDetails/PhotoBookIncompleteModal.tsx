import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { SheetContent, sheetButton } from '@/core/modals/SheetContent';
import { SheetText, SheetTitle } from '@/core/modals/SheetTexts';
import { translate } from '@/core/texts/translate';
import { TiltedCoverPreview } from '@/photoBooks/views/TiltedCoverPreview';

const texts = {
  cover: {
    words: 'app_photobooks:PhotoBookCoverIncompleteModal',
    buttons: 'app_photobooks:PhotoBookCoverIncompleteModal',
  },
  pages: {
    words: 'app_photobooks:PhotoBookMissingPagesModal',
    buttons: 'app_photobooks:PhotoBookPagesIncompleteModal',
  },
};

interface PhotoBookIncompleteModalProps {
  photoBookId: string;
  context?: keyof typeof texts;
  /** How many white pages would be printed at the end of the book. */
  missingPages?: number;
  editHandler: () => void;
  nevermindHandler: () => void;
}

/** The cover still lacks something, or the book some pages, and it is to be ordered. */
export function PhotoBookIncompleteModal({
  photoBookId,
  context = 'cover',
  missingPages = 0,
  editHandler,
  nevermindHandler,
}: PhotoBookIncompleteModalProps) {
  const { words, buttons } = texts[context];
  const values = { pages: missingPages };
  return (
    <SheetContent>
      <TiltedCoverPreview photoBookId={photoBookId} />
      <SheetTitle>{translate(`${words}.title`, values)}</SheetTitle>
      <SheetText>{translate(`${words}.description`, values)}</SheetText>
      <ButtonPrimary onPress={editHandler} style={sheetButton}>
        {translate(`${buttons}.edit.button`)}
      </ButtonPrimary>
      <ButtonPrimary styleType="light-green" onPress={nevermindHandler} style={sheetButton}>
        {translate(`${buttons}.nevermind.button`)}
      </ButtonPrimary>
    </SheetContent>
  );
}
