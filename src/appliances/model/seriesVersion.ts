/*
 * Reads the series version from either shape of source and recognises cassette air conditioners by
 * exact comparison, with a missing record or series simply giving no match.
 */
import type { Appliance, NamedValue } from './Appliance';
import { ACSeries } from './series';

type Series = string | null | undefined;
type OfSeries = Pick<Appliance, 'series' | 'seriesVersion'> | null | undefined;

/** A model has its series version in a list of attributes, an appliance in its record. */
export type SeriesSource = readonly Partial<NamedValue>[] | OfSeries;

export function getSeriesVersion(source: SeriesSource): string | undefined {
  if (!source) return undefined;
  // The cast is needed because Array.isArray doesn't rule out a readonly array for the compiler.
  if (!Array.isArray(source)) return (source as NonNullable<OfSeries>).seriesVersion;
  // The first entry of that name wins; without one the result is undefined.
  return (source as readonly Partial<NamedValue>[]).find(({ parName }) => parName === 'seriesVersion')?.parValue;
}

export const isCacCassette = (series: Series) => series === ACSeries.cassette;
/**
 * Both fields must match, since the version alone doesn't make it a cassette.
 */
export const isRacCompactCassette = (appliance: OfSeries) =>
  isCacCassette(appliance?.series) && appliance?.seriesVersion === 'compactCassette';
