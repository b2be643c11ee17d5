/*
 * Picks the text keys of a form's heading and builds the text of its times. The heading comes back
 * as keys, still to be translated, whereas the functions made by `timesText` return translated
 * text and differ only in the sentence for two times.
 */
import { translate } from '@/app/core/translate';
import { formatTimeString } from './scheduleRows';
import type { Timed } from './Timed';

function titleOf(isSmartSolar: boolean, isSmartTariff: boolean) {
  if (isSmartTariff) return 'SMART_SOLAR.SMART_TARIFF.TITLE';
  return isSmartSolar ? 'AC.PROGRAM_SCHEDULE.SMART_SOLAR' : 'RVC.SCHEDULE.TITLE';
}

function subtitleOf(applianceType: string | undefined, isSmartSolar: boolean) {
  // The type is checked first, so a 'WH' with solar gets this summary under the solar title.
  if (applianceType === 'WH' || applianceType === 'RVC') return 'RVC.SCHEDULE.DESCRIPTION_SUMMARY';
  return isSmartSolar ? 'AC.PROGRAM_SCHEDULE.ENERGY_OPTIMIZED_DESCRIPTION' : 'WH.SCHEDULE_PROGRAM.SCHEDULING_SUBTITLE';
}

/** The keys of a form's heading. */
export const getPageText = (applianceType: string | undefined, isSmartSolar = false, isSmartTariff = false) => ({
  titlePage: titleOf(isSmartSolar, isSmartTariff),
  subtitleOfPage: subtitleOf(applianceType, isSmartSolar),
});

const timesText =
  (ofBoth: string) =>
  ({ time: { startTime, endTime } = {} }: Pick<Timed, 'time'>): string => {
    const [start, end] = [formatTimeString(startTime), formatTimeString(endTime)];
    if (startTime && endTime) return translate(ofBoth, { start, end });
    // An empty text counts as missing, like undefined. With neither time, the label of the end
    // remains, followed by the format of an empty time.
    return startTime
      ? `${translate('AC.FREQUENCY_LIST.START_AT')} ${start}`
      : `${translate('AC.FREQUENCY_LIST.END_AT')} ${end}`;
  };

/** "From 08:00 to 10:00", "Start at 08:00", "End at 10:00". */
export const getSubtitleTime = timesText('OV.HEADER_STATUS.START_END');

/** The same for a range in which the program may start. */
export const getSubtitleTimeRange = timesText('SCHEDULES.START_BETWEEN');
