import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';

/** The steps by their name in the text keys, each with its picture. */
const pictures = {
  OFF: 'OFF',
  EMPTY: 'EMPTY',
  TAKE_OUT_DUST: 'TAKE_OUT',
  TAKE_OUT_MOTOR: 'TAKE_OUT',
  RINSE_DUST: 'RINSE',
  RINSE_MOTOR: 'RINSE',
  DRY: 'DRY',
  PUT_BACK: 'PUT_BACK',
} as const;

type Step = keyof typeof pictures;

interface FilterCare {
  /** The counter that runs until the filter has to be cleaned again. */
  counter: CounterName;
  /** The name in its text keys. */
  name: string;
  steps: readonly Step[];
}

const filters: readonly FilterCare[] = [
  {
    counter: 'filterCleaning',
    name: 'DUST_FILTER',
    steps: ['OFF', 'EMPTY', 'TAKE_OUT_DUST', 'RINSE_DUST', 'DRY', 'PUT_BACK'],
  },
  { counter: 'motorFilter', name: 'MOTOR_FILTER', steps: ['OFF', 'TAKE_OUT_MOTOR', 'RINSE_MOTOR', 'DRY', 'PUT_BACK'] },
];

/** The instructions for a filter. Undefined for an unknown name, as a link may contain any. */
export const filterCareOf = (filterCleaningName: string | undefined) =>
  filters.find(({ counter }) => counter === filterCleaningName);

export const pictureOfStep = (step: Step) => `hint-CVC_FILTERS-${pictures[step]}` as const;
