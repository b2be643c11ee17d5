const MASS_UNITS = ['g', 'kg', 'lb', 'oz'] as const;

/** The units in which widgets show their figures, by physical quantity. */
export type MeasureUnits = { mass: (typeof MASS_UNITS)[number] };

export const DEFAULT_MEASURE_UNITS: MeasureUnits = { mass: 'kg' };

/** The person's record as the service has it, with a unit that the app knows. */
export const measureUnitsOf = (stored: Record<string, string> | null | undefined): MeasureUnits => ({
  ...stored,
  mass: MASS_UNITS.find((unit) => unit === stored?.mass) ?? DEFAULT_MEASURE_UNITS.mass,
});
