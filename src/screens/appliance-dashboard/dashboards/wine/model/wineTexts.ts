import { translate } from '@/app/core/translate';
import { numberOf, type Reading } from '@/app/core/units';
import type { WineCountry } from '@/services/model/records/wineRecords';
import { positionData } from './positions';
import type { WineType } from './wineEnums';

/** Their names, as keys. */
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

/** "14.50": prices are written with a point and all their decimals. */
export const wineNumberFormatter = (value: string, decimals = 2): string => (numberOf(value) ?? 0).toFixed(decimals);

export const getCountryName = (countries: Countries | undefined, code: string | undefined): string | undefined =>
  countries?.countryList?.find(({ countryShortCode }) => countryShortCode === code)?.countryName;

export const getTypeAndCountryText = (countries: Countries | undefined, code: string, type: WineType) => ({
  countryText: translate('WC.VIRTUAL_WINE_DETAILS.FROM_COUNTRY', { country: getCountryName(countries, code) }),
  typeText: translate(WineTypesText[type]),
});

/** "14.50€", or "-- €". */
export const getWinePrice = (price: Reading): string =>
  numberOf(price) ? `${wineNumberFormatter(String(price))}€` : '-- €';

const ratingText = (rating: Reading) => (numberOf(rating) ? wineNumberFormatter(String(rating), 1) : 0);

/** The person's rating and that of everybody. */
export const getWineRating = (userRating: Reading, rating: Reading) => ({
  formattedUserRating: ratingText(userRating),
  formattedRating: ratingText(rating),
});

/** Its shelf, as a key. */
export const getWinePosition = (position: string | undefined): string =>
  positionData.find(({ value }) => value === position)?.title ?? '';

const editTitles: Readonly<Record<string, string>> = {
  PRICE: 'WC.EDIT_WINE.PRICE_HEADER',
  VINTAGE: 'WC.EDIT_WINE.VINTAGE_HEADER',
  POSITION: 'WC.EDIT_WINE.POSITION_HEADER',
};

/** The key of the title under which a value of a wine is changed. */
export const getEditHeaderTitle = (parameter: string): string => editTitles[parameter] ?? 'WC.EDIT_WINE.COMMENT_HEADER';
