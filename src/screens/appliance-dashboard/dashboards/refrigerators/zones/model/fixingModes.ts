import type { RefrigeratorStatus } from '../../model/RefrigeratorStatus';

type ByZone = Readonly<Record<string, readonly string[] | undefined>>;

const twoZoneRefrigerator = {
  upper: ['quickModeZ1', 'holidayMode', 'fridgeModeUZ', 'freezeModeUZ', 'superFreezeModeUZ'],
  lower: ['fruitAndVegModeLZ', 'softFreezeMode', 'zeroFreshModeLZ'],
};
const twoZoneFreezer = {
  upper: ['freezeModeUZ', 'superFreezeModeUZ', 'softFreezeMode'],
  lower: ['quickModeZ2', 'deepFreezeModeLZ', 'freezeModeLZ'],
};
const others: ByZone = {
  fridge: ['quickModeZ1', 'holidayMode', 'intelligenceMode', 'energySavingStatus'],
  freezer: ['quickModeZ2', 'energySavingStatus', 'intelligenceMode'],
};

function fixingSwitches({ isPremium, isFreezer, hasCabinetSettings }: RefrigeratorStatus, zone: string) {
  // A temperature profile calls the upper zone the fridge.
  const half = zone === 'upper' || zone === 'fridge' ? 'upper' : 'lower';
  if (isPremium) return (isFreezer ? twoZoneFreezer : twoZoneRefrigerator)[half];
  return (hasCabinetSettings ? undefined : others[zone]) ?? [];
}

/** The active on/off parameters of modes in which the appliance controls the zone's temperature itself. */
export const fixingModesOf = (status: RefrigeratorStatus, zone: string) =>
  fixingSwitches(status, zone).filter((name) => status.values[name] === '1');
