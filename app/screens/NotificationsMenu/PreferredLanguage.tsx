import { useState } from 'react';
import { updateUserProfile } from '@/account/user/operations';
import { userLanguageCodeSelector } from '@/account/user/slice';
import { OptionPicker } from '@/components/OptionPicker';
import { trackEvent } from '@/core/analytics/tracker';
import { showGeneralError } from '@/core/generalError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';

const languages = ['en', 'nl', 'fr', 'es', 'de'];

/** The language in which the service writes to the member. The app's own texts follow the phone. */
export function PreferredLanguage() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(userLanguageCodeSelector);
  const [chosen, setChosen] = useState(stored);
  const [isSaving, run] = useSingleRun();

  const choose = (languageCode: string) =>
    run(async () => {
      trackEvent('update_language_code');
      setChosen(languageCode);
      if (!(await dispatch(updateUserProfile({ languageCode })))) showGeneralError();
    });
  return (
    <OptionPicker
      label={translate('app_menu:Menu.prefferedLanguage.label')}
      options={languages.map((value) => ({ value, label: translate(`app_common:LanguageKey.${value}`) }))}
      value={isSaving ? chosen : stored}
      isBusy={isSaving}
      onChange={choose}
    />
  );
}
