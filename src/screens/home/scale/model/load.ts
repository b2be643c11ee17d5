/*
 * Holds the rules for a load: its share of the capacity, the status that follows from it, and the
 * capacity that a machine's programs imply.
 */
import { numberOf } from '@/app/core/units';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { getGramsFrom } from './mass';

export type VirtualScaleLoadStatus = 'REGULAR' | 'FULL' | 'OVERLOAD';

export interface Load {
  /** In the chosen unit, like the capacity. */
  currentLoad: number;
  maxLoadCapacity: number;
  unitSymbol: string;
  /**
   * Not capped, so an overload is above 100.
   */
  percentage: number;
  status: VirtualScaleLoadStatus;
}

const FULL_FROM = 95;

/**
 * A capacity of 0 or NaN gives 0 instead of a division that yields Infinity or NaN.
 */
export const getCurrentLoadPercentage = (load: number, capacity: number) =>
  capacity > 0 ? (load / capacity) * 100 : 0;

/**
 * With a capacity of 8 kg, 7.5 kg is 93.75 % and REGULAR, 7.6 to 8 kg is FULL, and more is
 * OVERLOAD.
 */
export function loadStatusOf(percentage: number): VirtualScaleLoadStatus {
  if (percentage > 100) return 'OVERLOAD';
  return percentage >= FULL_FROM ? 'FULL' : 'REGULAR';
}

/** The drum's capacity in grams: the largest load of all programs; undefined until they are loaded. */
export function capacityOf(commands: ApplianceCommands | undefined): number | undefined {
  const loads = Object.values(commands?.startProgram ?? {}).flatMap((program) => {
    const { suggestedLoadW, suggestedLoadD } = program?.ancillaryParameters ?? {};
    const load = suggestedLoadW ?? suggestedLoadD;
    // The empty array makes flatMap drop a program without a usable load.
    return numberOf(load?.fixedValue ?? load?.maximumValue) ?? [];
  });
  // The 0 keeps Math.max from returning -Infinity for no loads, and then becomes undefined. Loads
  // of 5 and 8 give 8000.
  return getGramsFrom({ value: Math.max(0, ...loads), unit: 'kg' }) || undefined;
}
