import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';

/** The steps by the names of their texts, each with its picture. */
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
  /** Runs until the filter has to be cleaned again. */
  counter: CounterName;
  /** Of its texts. */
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

/** How a filter is cleaned. A link may name any. */
export const filterCareOf = (filterCleaningName: string | undefined) =>
  filters.find(({ counter }) => counter === filterCleaningName);

export const pictureOfStep = (step: Step) => `hint-CVC_FILTERS-${pictures[step]}` as const;
