import { createAction, createReducer, createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { Country } from './types';

export interface CountryOption {
  label: string;
  value: string;
}

export interface CountriesSlice {
  /** A load runs, or none has finished yet. */
  loading: boolean;
  loadCountriesError?: string;
  countries: CountryOption[];
  campaignCode?: string;
}

/** Starts a load: the options are gone until it has succeeded. */
export const getCountriesCodeAction = createAction('@f-app/countries/COUNTRIES_LOAD');
export const getCountriesSucceedAction = createAction(
  '@f-app/countries/COUNTRIES_LOAD_SUCCEED',
  (countries: Country[]) => ({ payload: { countries } }),
);
export const getCountriesFailedAction = createAction<string>('@f-app/countries/COUNTRIES_LOAD_FAILED');
export const getCountryCampaignCodeAction = createAction('@f-app/countries/COUNTRIES_CAMPAIGNCODE_LOAD');
export const getCountryCampaignCodeSucceedAction = createAction(
  '@f-app/countries/COUNTRIES_CAMPAIGNCODE_LOAD_SUCCEED',
  (campaignCode?: string) => ({ payload: { campaignCode } }),
);
export const getCountryCampaignCodeFailedAction = createAction<string>(
  '@f-app/countries/COUNTRIES_CAMPAIGNCODE_LOAD_FAILED',
);

export const countriesInitialState: CountriesSlice = {
  loading: true,
  loadCountriesError: undefined,
  countries: [],
  campaignCode: undefined,
};

export const countriesReducer = createReducer(countriesInitialState, (builder) =>
  builder
    .addCase(getCountriesCodeAction, (state) => {
      state.loading = true;
      state.countries = [];
    })
    .addCase(getCountriesSucceedAction, (state, { payload }) => {
      state.loading = false;
      state.loadCountriesError = undefined;
      state.countries = payload.countries.map(({ name, countryCode }) => ({
        label: name,
        value: countryCode,
      }));
    })
    .addCase(getCountriesFailedAction, (state, { payload }) => {
      state.loading = false;
      state.loadCountriesError = payload;
      state.countries = [];
    })
    .addCase(getCountryCampaignCodeAction, (state) => {
      state.campaignCode = undefined;
    })
    .addCase(getCountryCampaignCodeSucceedAction, (state, { payload }) => {
      state.campaignCode = payload.campaignCode;
    })
    .addCase(getCountryCampaignCodeFailedAction, (state) => {
      state.campaignCode = undefined;
    }),
);

export const selectCountries = (state: RootState) => state.countries.countries;
export const selectCountriesLoading = (state: RootState) => state.countries.loading;
export const selectCountryCampaignCode = (state: RootState) => state.countries.campaignCode;
export const countriesSelector = createSelector(
  selectCountries,
  selectCountriesLoading,
  (countries, loading) => ({ countries, loading }),
);
