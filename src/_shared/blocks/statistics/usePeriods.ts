import { useState } from 'react';
import { isoDay } from '@/app/core/dates';
import { useNow } from '@/app/core/useNow';
import { periodOf, type Period, type PeriodUnit } from './model/periods';

export interface Periods {
  units: readonly PeriodUnit[];
  /** The selected period. Request the data whenever its `from` or `to` changes. */
  period: Period;
  chooseUnit: (unit: PeriodUnit) => void;
  move: (steps: number) => void;
}

interface Options {
  /** By default the first of the units. */
  initialUnit?: PeriodUnit;
  /** The first day of the week (Monday is 0), for data with fixed weeks; by default that of the language. */
  weekStart?: number;
}

/** The state of a `PeriodSwitch`. Each unit remembers its own offset, and no period lies in the future. */
export function usePeriods(units: readonly [PeriodUnit, ...PeriodUnit[]], options: Options = {}): Periods {
  const [unit, chooseUnit] = useState(options.initialUnit ?? units[0]);
  const [offsets, setOffsets] = useState<Partial<Record<PeriodUnit, number>>>({});
  const today = useNow(isoDay);
  return {
    units,
    period: periodOf(unit, offsets[unit] ?? 0, today, options.weekStart),
    chooseUnit,
    move: (steps) => setOffsets((known) => ({ ...known, [unit]: Math.min(0, (known[unit] ?? 0) + steps) })),
  };
}
