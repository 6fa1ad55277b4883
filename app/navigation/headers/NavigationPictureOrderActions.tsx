import { useEffect } from 'react';
import { OutlineIcon } from '@/components/Icons/OutlineIcon';
import { useTable } from '@/components/theme/ThemeProvider';
import { setDisplayRenamePictureOrderDialog } from '@/components/userInterface/slice';
import { trackEvent } from '@/core/analytics/tracker';
import { useAppDispatch } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { dialogs } from '@/platform/dialogs';
import { HeaderPressable } from './HeaderButtons';

/** What can be done with a picture order beside editing it. */
export function NavigationPictureOrderActions() {
  const table = useTable();
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      dispatch(setDisplayRenamePictureOrderDialog(false));
    },
    [dispatch],
  );

  const rename = () => {
    trackEvent('select_rename_action_from_preview');
    dispatch(setDisplayRenamePictureOrderDialog(true));
  };
  const title = translate('app_common:PictureOrder.Actions.title.label');
  const choose = () =>
    dialogs.alert(title, translate('app_common:PictureOrder.Actions.message.label'), [
      { text: translate('app_common:PictureOrder.Actions.renameOrder.label'), onPress: rename },
      { text: translate('app_common:PictureOrder.Actions.cancel.label'), style: 'cancel' },
    ]);
  return (
    <HeaderPressable label={title} onPress={choose}>
      <OutlineIcon name="more-vertical-outline" size={25} fill={table['input-placeholder-color']} />
    </HeaderPressable>
  );
}
