import { StyleSheet, View } from 'react-native';
import { LockIcon } from '@/components/Icons/LockIcon';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useTable } from '@/components/theme/ThemeProvider';
import { IStoryStatus } from '@/core/enumerations';
import { translate } from '@/core/texts/translate';
import { isEditable } from '../model/bookKinds';
import type { PhotoBook } from '../photoBooks/types';

/** Beside the front of the cover: what can be done with the book. */
export function CoverHint({ photoBook }: { photoBook: PhotoBook }) {
  const table = useTable();
  const isClosed = photoBook.status === IStoryStatus.Closed;
  if (!isClosed && !isEditable(photoBook)) return null;
  return (
    <View style={styles.hint}>
      {isClosed && <LockIcon stroke={table['themed-text']} />}
      <PrimaryText maxFontSizeMultiplier={1.4} style={styles.text}>
        {translate(
          isClosed
            ? 'app_photobooks:EditSpread.Status.closed.label'
            : 'app_photobooks:edit_text_instructions',
        )}
      </PrimaryText>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: {
    position: 'absolute',
    left: 0,
    width: '50%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingRight: 12,
  },
  text: { textAlign: 'center' },
});
