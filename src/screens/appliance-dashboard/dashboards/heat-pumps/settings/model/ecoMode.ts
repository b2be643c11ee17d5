/*
 * Describes the rows of the eco mode form, checks a draft and turns it into parameters. Times are
 * compared as strings, which works for zero-padded times within one day.
 */
import type { SettingSection, SettingValues } from '@/_shared/blocks/settings-page/model/DraftRow';

export type EcoName = 'ecoMode' | 'startTimeEcoMode' | 'endTimeEcoMode';
type Values = SettingValues<EcoName>;

/**
 * A value that the heat pump doesn't report is '' and so counts as off.
 */
const isOn = ({ ecoMode }: Values) => ecoMode === '1';

export const ecoSections: readonly SettingSection<EcoName>[] = [
  {
    rows: [
      { name: 'ecoMode', kind: 'switch', title: 'ATW.ECO_MODE.NAME' },
      {
        name: 'startTimeEcoMode',
        kind: 'time',
        title: 'GLOBALS.GENERAL.START',
        description: 'ATW.ECO_MODE.START_TIME',
        isShown: isOn,
        // With an end of 16:00, a new start of 17:00 empties the end, while 09:00 keeps it.
        also: (start, { endTimeEcoMode: end }) => (end <= start ? { endTimeEcoMode: '' } : {}),
      },
      {
        name: 'endTimeEcoMode',
        kind: 'time',
        title: 'GLOBALS.GENERAL.END',
        description: 'ATW.ECO_MODE.END_TIME',
        isShown: isOn,
        after: ({ startTimeEcoMode }) => startTimeEcoMode,
        problemOf: (end, { startTimeEcoMode: start }) =>
          start && end <= start ? 'BLOCKS.SCHEDULE.ENDS_BEFORE_START' : undefined,
      },
    ],
  },
];

/**
 * Checks only for missing times, as the rows above deal with their order.
 */
export const ecoProblem = (values: Values) =>
  isOn(values) && !(values.startTimeEcoMode && values.endTimeEcoMode) ? 'ATW.ECO_MODE.TIMES_MISSING' : undefined;

/** Eco mode and sterilisation exclude each other. */
export const ecoParameters = (values: Values) => ({
  sterilizationMode: '0',
  ...(isOn(values) ? values : { ecoMode: '0' }),
});
