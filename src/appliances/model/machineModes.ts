/** The codes of the status parameter `machMode`. The same code means different things in different families. */
export const MachineMode = {
  NO_STATE: '0',
  SELECTION_MODE: '1',
  EXECUTION_MODE: '2',
  PAUSE_MODE: '3',
  DELAY_START_SELECTION_MODE: '4',
  DELAY_START_EXECUTION_MODE: '5',
  ERROR_MODE: '6',
  END_MODE: '7',
  TEST_MODE: '8',
  STOP_MODE: '9',
  KEEP_FRESH_MODE: '10',
} as const;

/** Heat-pump water heaters. */
export const HPWHMachMode = { AUTO: '1', ECO: '2', ELEC: '3', VAC: '4' } as const;

/** Electric water heaters. */
export const ElecWHMachMode = { NORMAL: '0', ECO: '1', MAX: '2', BPS: '3', DEFAULT: '4' } as const;

/** Air-to-water heat pumps. */
export const AtwMachMode = {
  AUTO: '0',
  COOL: '1',
  HEAT: '2',
  DHW: '3',
  POOL: '4',
  HEAT_POOL: '5',
  AUTO_DHW: '6',
  COOL_DHW: '7',
  HEAT_DHW: '8',
} as const;

export const AtwWorkingMode = { STOP: '0', COOL: '1', HEAT: '2' } as const;

/** Toaster ovens. */
export const TOMachineMode = {
  STANDBY_MODE: '0',
  SELECTION_MODE: '1',
  EXECUTION_MODE: '2',
  PAUSE_MODE: '3',
  COOLING_MODE: '4',
  RESERVED: '5',
  ERROR_MODE: '6',
  END_MODE: '7',
} as const;
