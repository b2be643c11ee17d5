import type { WashingTypes } from '@/appliances/model/durations/WashingTypes';

export const Order = { ASCENDING: 'ASCENDING', DESCENDING: 'DESCENDING' } as const;
export type Order = keyof typeof Order;

export const OrderType = {
  DURATION: 'DURATION',
  LOAD_CAPACITY: 'LOAD_CAPACITY',
  WATER_EFFICIENCY: 'WATER_EFFICIENCY',
  ENERGY_EFFICIENCY: 'ENERGY_EFFICIENCY',
  NAME: 'NAME',
  TEMPERATURE: 'TEMPERATURE',
} as const;
export type OrderType = keyof typeof OrderType;

export interface SortOption {
  id: OrderType;
  order: Order;
  label: string;
}

/** Empty for the appliance's own order. */
export type ProgramSort = Partial<SortOption>;

export interface Bounds {
  minValue: number;
  maxValue: number;
}

export interface RangeFilter {
  defaultValues: Bounds;
  /** Undefined until the person moves the slider. */
  selectedValues?: Bounds;
}

export type QuickFilter = 'favorite' | 'eco' | 'quick' | 'ai';

export interface ProgramFilters {
  washingType?: WashingTypes;
  /** How many of the five levels match, counted from the most efficient. */
  energyEfficiency?: number;
  loadCapacity?: RangeFilter;
  duration?: RangeFilter;
  temperature?: RangeFilter;
  clusters?: { selectedClusters?: readonly string[] };
  programIntensity?: string;
  /** The chip above the list that is on. */
  quickFilter?: QuickFilter;
}
