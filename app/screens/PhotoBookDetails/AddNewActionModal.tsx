import { StyleSheet } from 'react-native';
import { ButtonPrimary } from '@/components/buttons/ButtonPrimary';
import { SheetContent } from '@/core/modals/SheetContent';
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
    <ButtonPrimary styleType="light-green" onPress={addSpreadHandler} style={styles.button}>
      {translate(`${texts}.new_spread.button`)}
    </ButtonPrimary>
    <ButtonPrimary onPress={addPhotosHandler} style={styles.button}>
      {translate(`${texts}.more_photos.button`)}
    </ButtonPrimary>
  </SheetContent>
);

// On the narrowest phones the words need more than the usual share.
const styles = StyleSheet.create({ button: { minWidth: 264 } });
