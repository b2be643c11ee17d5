import { mapApplianceAttributes } from '@/appliances/model/ApplianceCommands';
import { HobSeriesEnum } from '@/appliances/model/series';

const isOfSeries =
  (...lines: string[]) =>
  (series: string | null | undefined) =>
    lines.some((line) => line === series);

export const isS317Model = isOfSeries(HobSeriesEnum.skarn317);
export const isNimbrelModel = isOfSeries(HobSeriesEnum.nimbrel);
export const isDoubleModel = isOfSeries(HobSeriesEnum.double);
export const isIhNqsModel = isOfSeries(HobSeriesEnum.nqs);

/** Whether the hob chooses the zone itself. These hobs accept only one program from the app at a time. */
export const isSuperzeth = (series: string | null | undefined) =>
  isNimbrelModel(series) || isDoubleModel(series) || isIhNqsModel(series);

/** Its zones are addressed by bit masks. */
export function isYouLongModel(attributes: unknown) {
  const { zoneCombination = '0' } = mapApplianceAttributes(attributes);
  return zoneCombination !== '0' && zoneCombination !== '1';
}
