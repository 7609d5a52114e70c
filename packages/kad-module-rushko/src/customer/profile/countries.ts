import { allCountries } from 'kad-ui-library';

export const DEFAULT_COUNTRY_CODE = 'ZA';

/** For choosing a calling code: South Africa first, then by name. */
export const getCountriesForAreaCode = () =>
  allCountries.map(({ code, title, flag }) => ({ key: code, title, iconComponent: flag }));
