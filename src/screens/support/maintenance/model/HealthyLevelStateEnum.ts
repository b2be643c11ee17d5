export const HealthyLevelStateEnum = { OK: 'OK', WARNING: 'WARNING', ERROR: 'ERROR' } as const;

export type HealthyLevelState = keyof typeof HealthyLevelStateEnum;

/** A dryer only reports a full tank. After a program there is water in it all the same. */
export function waterTankLevel(isFull: boolean, hasJustDried: boolean): HealthyLevelState {
  if (isFull) return HealthyLevelStateEnum.ERROR;
  return hasJustDried ? HealthyLevelStateEnum.WARNING : HealthyLevelStateEnum.OK;
}
