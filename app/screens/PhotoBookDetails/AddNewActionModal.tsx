import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { SheetContent, sheetButton } from '@/core/modals/SheetContent';
import { SheetTitle } from '@/core/modals/SheetTexts';
import { translate } from '@/core/texts/translate';

const texts = 'app_photobooks:AddNewActionModal';

interface AddNewActionModalProps {
  addSpreadHandler: () => void;
  addPhotosHandler: () => void;
}

/** Pages can come one by one, or with photos in them. */
export const AddNewActionModal = ({ addSpreadHandler, addPhotosHandler }: AddNewActionModalProps) => (
  <SheetContent>
    <SheetTitle>{translate(`${texts}.title`)}</SheetTitle>
    <ButtonPrimary styleType="light-green" onPress={addSpreadHandler} style={sheetButton}>
      {translate(`${texts}.new_spread.button`)}
    </ButtonPrimary>
    <ButtonPrimary onPress={addPhotosHandler} style={sheetButton}>
      {translate(`${texts}.more_photos.button`)}
    </ButtonPrimary>
  </SheetContent>
);
