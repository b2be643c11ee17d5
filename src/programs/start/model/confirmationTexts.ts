/*
 * Supplies the wording of the weather warning and the start reminder, as triples indexed by
 * `Step`. `stepsGeneralTexts` gives keys that the caller still has to translate, while
 * `stepDescriptions` gives finished text, so translating the latter again would be a mistake.
 */
import { translate } from '@/app/core/translate';
import { isDW, isTD, isWD, isWM } from '@/appliances/model/ApplianceType';

/**
 * The numbers are positions in a `BySteps` tuple: a new or moved step needs the same change in
 * each triple below.
 */
export const Step = { BAD_WEATHER: 0, REMINDER: 1, POSTPONED: 2 } as const;
export type Step = (typeof Step)[keyof typeof Step];
type BySteps = readonly [badWeather: string, reminder: string, postponed: string];

const WEATHER = 'WASHING_CMD&CTRL.SCHEDULE_CYCLE_WEATHER';

/** Returns text keys. */
export const stepsGeneralTexts = (type: string) =>
  ({
    stepTitles: [
      'START.WEATHER.TITLE',
      isTD(type) ? 'START.REMINDER.TITLE_DRYER' : 'START.REMINDER.TITLE',
      'START.WEATHER.TITLE_POSTPONED',
    ],
    stepConfirmText: ['START.WEATHER.START_ANYWAY', 'START.REMINDER.GO_ON', 'START.WEATHER.SCHEDULE_ANYWAY'],
    stepCancelText: ['START.WEATHER.POSTPONE', 'GLOBALS.GENERAL.CANCEL', 'GLOBALS.GENERAL.CANCEL'],
  }) satisfies Record<string, BySteps>;

/** Returns translated texts. */
export function stepDescriptions(type: string, expectedGoodWeatherDate?: string): BySteps {
  // Gives an empty string without a date, which lets a dryer's text fall back with `||` to
  // `BAD_DESCRIPTION_1`.
  const withDate = (key: string) => (expectedGoodWeatherDate ? translate(key, { expectedGoodWeatherDate }) : '');
  // A dishwasher has text for the reminder alone, as its start isn't checked against the weather.
  if (isDW(type)) return ['', translate('DW_CMD&CTRL.SCHEDULE_CYCLE.REMOTE_CONTROL_DESCRIPTION'), ''];
  if (isTD(type))
    return [
      withDate('TD_CMD&CTRL.SCHEDULE_CYCLE_WEATHER.BAD_DESCRIPTION_2') ||
        translate('TD_CMD&CTRL.SCHEDULE_CYCLE_WEATHER.BAD_DESCRIPTION_1'),
      translate('TD_CMD&CTRL.SCHEDULE_CYCLE.DONT_FORGET'),
      translate('TD_CMD&CTRL.SCHEDULE_CYCLE_WEATHER.BAD_POSTPONED_DESCRIPTION'),
    ];

  const rain = `${translate(`${WEATHER}.BAD_DESCRIPTION_1`)} ${withDate(`${WEATHER}.BAD_DESCRIPTION_2`)}`;
  return isWM(type) || isWD(type)
    ? [
        rain,
        translate(`${WEATHER}.WDWM_REMOTE_CONTROL_SUBTITLE`),
        translate(`${WEATHER}.WDWM_BAD_POSTPONED_DESCRIPTION`),
      ]
    : [
        `${rain}?`,
        translate('TD_CMD&CTRL.SCHEDULE_CYCLE.REMOTE_CONTROL_SUBTITLE'),
        translate(`${WEATHER}.BAD_POSTPONED_DESCRIPTION`),
      ];
}
