import { isTD } from '@/appliances/model/ApplianceType';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { isJV8, isSeriesKW } from '@/appliances/model/laundryTraits';

const drawers = {
  rinseIterations: 'RINSE',
  stain: 'STAIN',
  mainWashTime: 'DIRTY',
  drying: 'DRYING',
  steam: 'STEAM',
  spinSpeed: 'SPIN',
  temp: 'TEMPERATURE',
  moreOptions: 'OPTIONS',
  tempLevel: 'TEMPERATURE_LEVEL',
  windSpeedLevel: 'WIND_SPEED_LEVEL',
  texture: 'TEXTURE',
  dirtyLevel: 'DIRTY_LEVEL',
} as const;

export type MainOption = keyof typeof drawers;
export type DrawerContentsSD = (typeof drawers)[MainOption];

/** The drawers that the main options open. */
export const DrawerContentsSD = Object.fromEntries(Object.values(drawers).map((name) => [name, name])) as {
  readonly [Name in DrawerContentsSD]: Name;
};

export const mapParameterToDrawerContent = (option: string): DrawerContentsSD | undefined =>
  Object.entries(drawers).find(([name]) => name === option)?.[1];

const washing = ['rinseIterations', 'mainWashTime', 'spinSpeed', 'temp'] as const;

/** The options that stand first on a program's page, in their order. */
export function plovendarMainOptions(
  washingType: string | undefined,
  applianceType?: string,
  series?: string,
  isTextureMode = false,
): MainOption[] {
  switch (washingType) {
    case WashingTypes.WASH_DRY:
    case WashingTypes.WASH_PLUS_DRY:
      return [...washing, 'stain', 'drying'];
    case WashingTypes.DRY:
      if (!isTD(applianceType) || !(isSeriesKW(series) || isJV8(series))) return ['drying'];
      return isTextureMode ? ['tempLevel', 'texture'] : ['drying', 'tempLevel', 'windSpeedLevel'];
    case WashingTypes.WASH:
      return [...washing, 'dirtyLevel', 'stain'];
    default:
      return [...washing, 'drying', 'stain'];
  }
}
