import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { SheetContent } from '@/core/modals/SheetContent';
import { SheetText, SheetTitle } from '@/core/modals/SheetTexts';
import { translate } from '@/core/texts/translate';
import { TiltedCoverPreview } from '@/photoBooks/views/TiltedCoverPreview';

const texts = 'app_photobooks:PhotoBookCoverIncompleteModal';

interface PhotoBookIncompleteModalProps {
  photoBookId: string;
  editHandler: () => void;
  nevermindHandler: () => void;
}

/** The cover still lacks something, and the book is to be ordered. */
export const PhotoBookIncompleteModal = ({
  photoBookId,
  editHandler,
  nevermindHandler,
}: PhotoBookIncompleteModalProps) => (
  <SheetContent>
    <TiltedCoverPreview photoBookId={photoBookId} />
    <SheetTitle>{translate(`${texts}.title`)}</SheetTitle>
    <SheetText>{translate(`${texts}.description`)}</SheetText>
    <ButtonPrimary onPress={editHandler}>{translate(`${texts}.edit.button`)}</ButtonPrimary>
    <ButtonPrimary styleType="light-green" onPress={nevermindHandler}>
      {translate(`${texts}.nevermind.button`)}
    </ButtonPrimary>
  </SheetContent>
);
