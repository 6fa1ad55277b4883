import { TwoWayToggle } from '@/components/TwoWayToggle';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { selectDraftScreenToggle, toggleDraftScreen } from '@/navigation/drafts/slice';

/** Chooses between what is in progress and what was ordered. */
export function DraftsFilterToggle() {
  const dispatch = useAppDispatch();
  return (
    <TwoWayToggle
      labels={[
        translate('app_screens:Drafts.filter.in_progress'),
        translate('app_screens:Drafts.filter.fulfilled'),
      ]}
      value={useAppSelector(selectDraftScreenToggle)}
      onChange={(selectionIndex) => dispatch(toggleDraftScreen({ selectionIndex }))}
    />
  );
}
