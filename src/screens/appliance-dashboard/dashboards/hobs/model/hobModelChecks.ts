import { mapApplianceAttributes } from '@/appliances/model/ApplianceCommands';
import { isIH } from '@/appliances/model/ApplianceType';
import { HobSeriesEnum } from '@/appliances/model/series';

const FIRST_NEW_DATE_CODE = 2101;

const isOfSeries =
  (...lines: string[]) =>
  (series: string | null | undefined) =>
    lines.some((line) => line === series);

export const isS317Model = isOfSeries(HobSeriesEnum.skarn317);
export const isNimbrelModel = isOfSeries(HobSeriesEnum.nimbrel);
export const isDoubleModel = isOfSeries(HobSeriesEnum.double);
export const isIhNqsModel = isOfSeries(HobSeriesEnum.nqs);
export const isKivra6NqsModel = isOfSeries(HobSeriesEnum.kivra6nqs);

/** These choose the zone themselves, and take one cooking from the app at a time. */
export const isSuperzeth = (series: string | null | undefined) =>
  isNimbrelModel(series) || isDoubleModel(series) || isIhNqsModel(series);

/** Its zones are addressed by bit masks. */
export function isYouLongModel(attributes: unknown) {
  const { zoneCombination = '0' } = mapApplianceAttributes(attributes);
  return zoneCombination !== '0' && zoneCombination !== '1';
}

/** A date code is the year and the week of making: 2101 is the first week of 2021. */
export const isHobOldBarrierDate = (applianceType: string | undefined, dateCode: string | number | undefined) =>
  isIH(applianceType) && Number(dateCode) > 0 && Number(dateCode) < FIRST_NEW_DATE_CODE;
