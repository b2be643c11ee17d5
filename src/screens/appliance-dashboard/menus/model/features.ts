/**
 * Lists the features that can be marked as new, all of them statistics at present, and finds them
 * by key or by type.
 */
export const FeatureType = { STATISTICS: 'Statistics' } as const;
/**
 * Shares its name with the object above and is the union of its values, so a type added there is
 * allowed here too.
 */
export type FeatureType = (typeof FeatureType)[keyof typeof FeatureType];

export interface Feature {
  type: FeatureType;
  key: string;
}

/** What is marked as new until the person has opened it. */
export const features: readonly Feature[] = [
  'SMART_GRID_STATISTICS',
  'INSTANT_CONSUMPTION_STATISTICS',
  'ECO_DELAY_STATISTICS',
  'AUTO_CYCLE_EFFICIENCY_STATISTICS',
  'WATER_EFFICIENCY_STATISTICS',
  'LOAD_EFFICIENCY_STATISTICS',
  'LOADING_PERCENTAGE_STATISTICS',
  'SMART_AI_CYCLE_STATISTICS',
  'TEMPERATURE_TREND_STATISTICS',
  'TEMPERATURE_USAGE_STATISTICS',
  'PROGRAMS_COUNTER_STATISTICS',
  'MOST_USED_PROGRAMS_STATISTICS',
].map((key) => ({ type: FeatureType.STATISTICS, key }));

/**
 * Undefined for an unlisted key, which callers have to handle.
 */
export const getFeatureByKey = (key: string) => features.find((feature) => feature.key === key);
export const getFeaturesByType = (type: FeatureType) => features.filter((feature) => feature.type === type);
