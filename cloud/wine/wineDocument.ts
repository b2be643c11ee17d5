/*
 * Turns a list of wines into paragraphs for a PDF: the cellar as title, a line of totals, then a
 * chapter for each type that has wines. The chapters follow the order of the keys in `headings`.
 */
import { wineCountries } from '@/services/clients/wines/countries';
import { countBottles } from '@/services/model/records/countBottles';
import type { WineBottle, WineType } from '@/services/model/records/wineRecords';
import { pdfOf, type Paragraph } from '../api/pdfOf';

const headings: Record<WineType, string> = {
  RED: 'Red',
  ROSÉ: 'Rosé',
  SPARKLING: 'Sparkling',
  WHITE: 'White',
  FORTIFIED: 'Fortified',
  DESSERT: 'Dessert',
};

const bottles = (count: number) => (count === 1 ? '1 bottle' : `${count} bottles`);

function entry({ name, year, quantity, wineYard, region, country, grapes, price }: WineBottle): Paragraph[] {
  // A country code without a name gives undefined, which is filtered out like an empty producer or
  // region, so no stray comma remains.
  const origin = [wineYard, region, wineCountries[country as keyof typeof wineCountries]].filter(Boolean).join(', ');
  // Takes a single grape as well as a list. Only null hides the price: 0 is printed as €0.00.
  const about = [origin, [grapes].flat().join(', '), price === null ? '' : `€${price.toFixed(2)}`];
  return [
    ['lead', `${[name, year].filter(Boolean).join(' ')}: ${bottles(quantity)}`],
    ['text', about.filter(Boolean).join(' · ')],
  ];
}

/** A wine list to print, type by type. */
export function wineDocument(cellar: string, wines: readonly WineBottle[]): Promise<Buffer> {
  const { bottles: count } = countBottles(wines);
  const chapters = Object.entries(headings).flatMap(([type, heading]): Paragraph[] => {
    const ofType = wines.filter((wine) => wine.type === type);
    return ofType.length > 0 ? [['heading', heading], ...ofType.flatMap(entry)] : [];
  });
  return pdfOf([['title', cellar], ['lead', `${wines.length} wines, ${bottles(count)}`], ...chapters]);
}
