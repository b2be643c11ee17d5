/*
 * Turns the filters' fixed values and ranges into translated options for the filter page. The
 * values are those that `WineFilters` stores, so a choice can be saved without conversion. Known
 * but empty wines give no countries at all, because the full list of countries is used only while
 * the wines are undefined.
 */
import { compareNames } from '@/app/core/languageTag';
import { translate } from '@/app/core/translate';
import type { Span, WineBottle, WineStaticData } from '@/services/model/records/wineRecords';
import { wineTypes } from '../../model/wineEnums';
import { getCountryName, WineTypesText } from '../../model/wineTexts';
import { getVintageRange, orders, priceRanges, ratings, type WineFilters } from './wineFilters';

/**
 * A function, so that the text is translated when the options are built and not when the module
 * loads.
 */
const any = () => translate('WC.FILTERS.ANY');

/**
 * The value is the index in the ranges, by which `queryOf` finds the range again. The ranges must
 * start with the empty one for "any" and end with the open one.
 */
const spans = (ranges: readonly Span[], label: (span: Span, isLast: boolean) => string) =>
  ranges.map((span, value) => ({
    value,
    label: value === 0 ? any() : label(span, value === ranges.length - 1),
  }));

/**
 * In 2024 the second range reads "2004 – 2013" and the last one is "until 1993", without its
 * technical start of 1.
 */
const years = ({ from, to }: Span, isOldest: boolean) =>
  isOldest ? translate('WC.FILTERS.UNTIL', { value: to }) : `${from} – ${to}`;
/**
 * The last range is labelled from 91€, leaving out its upper limit of 9999.
 */
const euros = ({ from, to }: Span, isHighest: boolean) =>
  isHighest ? translate('WC.FILTERS.FROM', { value: `${from}€` }) : `${from} – ${to}€`;

/** The options of each filter. Countries are those of the existing wines, or all of them until these are known. */
export const getVWCFilters = (
  wines: readonly WineBottle[] | undefined,
  countryOrigin?: WineStaticData['countryOrigin'],
) => ({
  order: (Object.keys(orders) as WineFilters['order'][]).map((value) => ({ value, label: translate(value) })),
  wineTypes: wineTypes.map((value) => ({ value, label: translate(WineTypesText[value]) })),
  vintage: spans(getVintageRange(), years),
  price: spans(priceRanges, euros),
  countries: [
    ...new Set(wines?.map(({ country }) => country) ?? countryOrigin?.countryList.map((each) => each.countryShortCode)),
  ]
    .filter(Boolean)
    .map((value) => ({ value, label: getCountryName(countryOrigin, value)! }))
    .sort((a, b) => compareNames(a.label, b.label)),
  rating: [
    { value: 0, label: any() },
    ...ratings.map((value) => ({ value, label: translate('WC.FILTERS.STARS_OR_MORE', { count: value }) })),
  ],
});
