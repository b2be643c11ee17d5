import { translate } from '@/app/core/translate';
import { fixedText, numberOf, type Reading } from '@/app/core/units';
import type { WineCountry } from '@/services/model/records/wineRecords';
import { positionData } from './positions';
import type { WineType } from './wineEnums';

/** The text keys of their names. */
export const WineTypesText: Readonly<Record<WineType, string>> = {
  RED: 'WC.VIRTUAL_WINE_DETAILS.RED_WINE',
  ROSÉ: 'WC.VIRTUAL_WINE_DETAILS.ROSE_WINE',
  SPARKLING: 'WC.VIRTUAL_WINE_DETAILS.SPARKLING_WINE',
  WHITE: 'WC.VIRTUAL_WINE_DETAILS.WHITE_WINE',
  FORTIFIED: 'WC.VIRTUAL_WINE_DETAILS.FORTIFIED_WINE',
  DESSERT: 'WC.VIRTUAL_WINE_DETAILS.DESSERT_WINE',
};

interface Countries {
  countryList?: readonly WineCountry[];
}

/** "14.50", with all decimals. */
export const wineNumberFormatter = (value: string, decimals = 2): string => fixedText(numberOf(value) ?? 0, decimals);

/** The name in the app's language, or the cloud's English one. The code itself while the cloud's list is missing. */
export function getCountryName(countries: Countries | undefined, code: string | undefined): string | undefined {
  if (!code) return undefined;
  const name = countries?.countryList?.find(({ countryShortCode }) => countryShortCode === code)?.countryName;
  return translate(`WC.WINE_COUNTRIES.${code.toUpperCase()}`, { defaultValue: name ?? code.toUpperCase() });
}

export const getTypeAndCountryText = (countries: Countries | undefined, code: string, type: WineType) => ({
  countryText: translate('WC.VIRTUAL_WINE_DETAILS.FROM_COUNTRY', { country: getCountryName(countries, code) }),
  typeText: translate(WineTypesText[type]),
});

/** "14.50€", or "-- €". */
export const getWinePrice = (price: Reading): string =>
  numberOf(price) ? `${wineNumberFormatter(String(price))}€` : '-- €';

/** The text key of its shelf. */
export const getWinePosition = (position: string | undefined): string =>
  positionData.find(({ value }) => value === position)?.title ?? '';

const editTitles: Readonly<Record<string, string>> = {
  PRICE: 'WC.EDIT_WINE.PRICE_HEADER',
  VINTAGE: 'WC.EDIT_WINE.VINTAGE_HEADER',
  POSITION: 'WC.EDIT_WINE.POSITION_HEADER',
};

/** The title's text key on the page that edits a value of a wine. */
export const getEditHeaderTitle = (parameter: string): string => editTitles[parameter] ?? 'WC.EDIT_WINE.COMMENT_HEADER';
