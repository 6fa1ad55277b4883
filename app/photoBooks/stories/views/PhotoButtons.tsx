/*
 * Draws up to two round buttons in the upper corners of a photo: a quality warning on the left and
 * deletion on the right. The warning opens a modal through `AppContext`, while deletion is left
 * entirely to `onDelete`. Both are positioned absolutely, so the parent has to provide the area.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { ImageQualityWarningIcon } from '@/components/Icons/ImageQualityWarningIcon';
import { OutlineIcon } from '@/components/Icons/OutlineIcon';
import { Pressable } from '@/components/Pressable';
import { useTable } from '@/components/theme/ThemeProvider';
import { AppContext } from '@/core/appContext/AppContext';
import { translate } from '@/core/texts/translate';
import type { PictureSize } from '@/platform/pictures/types';

/** In pixels: a smaller photo is not sharp on a whole page. */
const SHARP = 2440;

/** Lie over a photo that is being placed. */
export function PhotoButtons({ size, onDelete }: { size: PictureSize; onDelete: () => void }) {
  const table = useTable();
  const { setDisplayModal } = useContext(AppContext);
  // The shorter side decides: 4000 × 2400 brings the warning, since 2400 is below 2440, while 3000
  // × 2440 does not.
  return (
    <>
      {Math.min(size.width, size.height) < SHARP && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate('app_modals:ImageQuality.title.label')}
          hitSlop={9}
          onPress={() => setDisplayModal({ modal: 'image-quality' })}
          style={[styles.button, { left: 5 }]}
        >
          <ImageQualityWarningIcon />
        </Pressable>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('app_stories:DeletePage.alert.button.delete')}
        hitSlop={9}
        onPress={onDelete}
        style={[styles.button, { right: 5, backgroundColor: table['colors-green'] }]}
      >
        <OutlineIcon name="close-outline" size={18} fill="white" />
      </Pressable>
    </>
  );
}

/**
 * A radius of half the side makes a circle. With the `hitSlop` of 9 on each side, the 26 points
 * become 44 to touch.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 5,
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
