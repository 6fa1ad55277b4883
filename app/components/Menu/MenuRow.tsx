import { BitmapIcon } from '@/components/Icons/BitmapIcon';
import { PressableHaptic } from '@/components/PressableHaptic';
import { Spinner } from '@/components/Spinner';
import { menuListItem, menuListItemChevron } from '@/components/theme/layoutStyles';
import { RowWords, type RowWordsProps } from './RowWords';

interface MenuRowProps extends RowWordsProps {
  onPress: () => void;
  /** An external link leaves the app. */
  trailing?: 'chevron_right' | 'external_link' | 'none';
  /** Shows a spinner at its end and takes no presses. */
  isBusy?: boolean;
}

/** One entry of a menu or a settings page. Put them into a `MenuSection`. */
export const MenuRow = ({ onPress, trailing = 'chevron_right', isBusy = false, ...words }: MenuRowProps) => (
  <PressableHaptic
    accessibilityRole="button"
    aria-busy={isBusy}
    onPress={isBusy ? undefined : onPress}
    style={menuListItem}
  >
    <RowWords {...words} />
    {isBusy && <Spinner size="small" />}
    {!isBusy && trailing !== 'none' && <BitmapIcon icon={trailing} iconStyle={menuListItemChevron} />}
  </PressableHaptic>
);
