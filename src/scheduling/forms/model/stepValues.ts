/*
 * Produces the text beside a form's steps, looked up by step id in `stepValues`. Entries read the
 * form without changing it, and a step without an entry has no text here.
 */
import { timeText, type Moment } from '@/app/core/dates';
import { localTemperature } from '@/app/core/localDegrees';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { programOfForm } from '../../model/acPayloads';
import { getSubtitleTime } from '../../model/formTexts';
import { repeatText } from '../../model/repeatText';
import type { SchedulingInfo } from '../../model/schedulingInfo';
import { FromUpdateFanSpeedNames, type Identifiers } from '../../model/vocabulary';

type Keys = Readonly<Record<string, string | undefined>>;

/**
 * A speed without an entry, such as 4, gives no text.
 */
export const fanSpeedKeys: Keys = {
  1: FromUpdateFanSpeedNames.high,
  2: FromUpdateFanSpeedNames.medium,
  3: FromUpdateFanSpeedNames.low,
  5: FromUpdateFanSpeedNames.auto,
};

/** A name given by the person isn't translated. */
export const programTitle = (programName = '', favouriteName?: string) =>
  favouriteName || (programName.includes('.') ? translate(programName) : programName);

/**
 * Missing parts are filtered out before joining, so a lone temperature has no separator. With '22'
 * and '5', both texts appear, joined by the dot.
 */
function optionsText({ aCOptions: { tempSel, windSpeed = '' } }: SchedulingInfo) {
  const fanSpeed = fanSpeedKeys[windSpeed];
  return [tempSel && temperatureText(tempSel), fanSpeed && translate(fanSpeed)].filter(Boolean).join(' · ');
}

/** A row's value text; '' while nothing is chosen. */
export const stepValues: { readonly [Id in Identifiers]?: (form: SchedulingInfo, today: Moment) => string } = {
  PROGRAM: (form) => programTitle(programOfForm(form), form.favouriteName),
  SET_UV_TYPE: ({ programUVType }) => programTitle(programUVType),
  OPTIONS: optionsText,
  // 0 stands for no temperature, as `formOfItem` sets it when the item has none.
  TEMPERATURE: ({ temperature }) => (temperature ? localTemperature(temperature) : ''),
  // `repeatText` expects a schedule's field names, so the form's date is passed as `dateISOstart`.
  FREQUENCY: ({ frequency, days, date }, today) =>
    frequency && repeatText({ frequency, days, dateISOstart: date }, today),
  START_TIME: ({ startTime }) => startTime && timeText(startTime),
  TIME: (form) => form.time.startTime && getSubtitleTime(form),
};
