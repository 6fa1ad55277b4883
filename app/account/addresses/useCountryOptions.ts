import { useCallback, useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { getCountries } from '../countries/operations';
import { selectCountries } from '../countries/slice';

/** The countries to choose from, those of the last load at once. None while they are loading, or when that fails. */
export function useCountryOptions() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(selectCountries);
  const [known, setKnown] = useState(stored);
  const [isLoading, setLoading] = useState(true);
  // Each load empties the stored list before it brings a new one.
  if (stored !== known && stored.length > 0) setKnown(stored);

  const load = useCallback(async () => {
    setLoading(true);
    await dispatch(getCountries());
    setLoading(false);
  }, [dispatch]);
  useEffect(() => {
    load();
  }, [load]);

  const options = known.map(({ value }) => ({ value, label: translate(`app_common:country.${value}`) }));
  return { options, isLoading, load };
}
