/*
 * Decides which categories a refrigerator shows. Every code passes, even a missing one, unless an
 * exception applies: the series chooses which of two exceptions is checked, and the version
 * whether it holds.
 */
import type { Appliance } from '@/appliances/model/Appliance';
import { RefrigeratorSeriesVersion as version, REFSeries } from '@/appliances/model/series';
import { HintsCategories as Category } from './HintsCategories';

type Version = string | undefined;

export const isSideBySide = (seriesVersion: Version) => seriesVersion === version.sd60Kivra1;

const isRefrigeratorVelmoraMalvioA = (seriesVersion: Version) => seriesVersion === version.velmora2dPelva;

/**
 * Typed to admit undefined, so that `includes` accepts a missing code, which it doesn't find.
 */
const notInMalvioA: readonly Version[] = [Category.FRIDGE_TECH, Category.SUPERFOOD_REF, Category.AVOID_WASTE];

/** Only two product lines lack some technologies. They don't apply to uprights, which are never side by side. */
export const fitsRefrigerator = (
  code: string | undefined,
  { series, seriesVersion }: Pick<Appliance, 'series' | 'seriesVersion'>,
) =>
  series === REFSeries.VELMORA
    ? !(isRefrigeratorVelmoraMalvioA(seriesVersion) && notInMalvioA.includes(code))
    : !(isSideBySide(seriesVersion) && code === Category.TECHNOLOGIES);
