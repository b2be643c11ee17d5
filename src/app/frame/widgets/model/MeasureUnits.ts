const MASS_UNITS = ['g', 'kg', 'lb', 'oz'] as const;

/** The units in which widgets show their figures, by physical quantity. */
export type MeasureUnits = { mass: (typeof MASS_UNITS)[number] };

export const DEFAULT_MEASURE_UNITS: MeasureUnits = { mass: 'kg' };

/** Converts the service's record of the person's units. An unknown unit is replaced by a known one. */
export const measureUnitsOf = (stored: Record<string, string> | null | undefined): MeasureUnits => ({
  ...stored,
  mass: MASS_UNITS.find((unit) => unit === stored?.mass) ?? DEFAULT_MEASURE_UNITS.mass,
});
