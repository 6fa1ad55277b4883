import { i18n } from './i18n';

/** The countries that the shop delivers to, as options of a picker. */
export function getCountries() {
  return [
    { label: i18n.t('common:country.NL'), key: 'NL', value: 'Netherlands' },
    { label: i18n.t('common:country.BE'), key: 'BE', value: 'Belgium' },
    { label: i18n.t('common:country.UK'), key: 'GB', value: 'United Kingdom' },
    { label: i18n.t('common:country.FR'), key: 'FR', value: 'France' },
  ];
}
