import { useState } from 'react';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { ButtonSecondary } from '@/components/buttons/ButtonSecondary';
import { Pressable } from '@/components/Pressable';
import { SheetContent } from '@/core/modals/SheetContent';
import { SheetText, SheetTitle } from '@/core/modals/SheetTexts';
import { translate } from '@/core/texts/translate';
import { TiltedCoverPreview } from '@/photoBooks/views/TiltedCoverPreview';

const texts = 'app_photobooks:PhotoBookUploadErrorsModal';

/** The reasons for which there are words of their own. */
const known = ['items_with_problems'];

interface PhotoBookUploadErrorsModalProps {
  photoBookId: string;
  /** What the service calls the reason. */
  errorCode: string;
  closeHandler: () => void;
  contactCSHandler: () => void;
}

/** The book cannot be ordered as it is. */
export function PhotoBookUploadErrorsModal({
  photoBookId,
  errorCode,
  closeHandler,
  contactCSHandler,
}: PhotoBookUploadErrorsModalProps) {
  const [showsCode, setShowsCode] = useState(false);
  const reason = known.find((code) => code === errorCode.toLowerCase());
  const text = (part: 'title' | 'description') => translate([texts, reason, part].filter(Boolean).join('.'));
  return (
    <SheetContent>
      <Pressable accessible={false} onPress={() => setShowsCode(!showsCode)}>
        <TiltedCoverPreview photoBookId={photoBookId} />
      </Pressable>
      <SheetTitle>{text('title')}</SheetTitle>
      {showsCode && errorCode !== '' && <SheetText type="body-bold">{errorCode}</SheetText>}
      <SheetText>{text('description')}</SheetText>
      <ButtonPrimary onPress={closeHandler}>{translate(`${texts}.close.button`)}</ButtonPrimary>
      <ButtonSecondary onPress={contactCSHandler}>{translate(`${texts}.ContactCS.button`)}</ButtonSecondary>
    </SheetContent>
  );
}
