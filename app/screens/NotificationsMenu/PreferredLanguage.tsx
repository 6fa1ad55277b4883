import { useState } from 'react';
import { updateUser, userLanguageCodeSelector } from '@/account/user/slice';
import { OptionPicker } from '@/components/OptionPicker';
import { trackEvent } from '@/core/analytics/tracker';
import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tellFailure } from '@/core/tellFailure';
import { translate } from '@/core/texts/translate';
import { useSingleRun } from '@/core/useSingleRun';

export const languagesOfMail = ['en', 'nl', 'fr', 'es', 'de'];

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
      await fotellaAPIRequest
        .putUserProfile({ languageCode })
        .then(({ data }) => dispatch(updateUser(data)), tellFailure);
    });
  return (
    <OptionPicker
      label={translate('app_menu:Menu.prefferedLanguage.label')}
      options={languagesOfMail.map((value) => ({
        value,
        label: translate(`app_common:LanguageKey.${value}`),
      }))}
      value={isSaving ? chosen : stored}
      isBusy={isSaving}
      onChange={choose}
    />
  );
}
