/** The keys of zones in cards, commands, drawings and inventories. Variable rooms and TarNix rooms share their keys. */
export const RefrigeratorZone = {
  FRIDGE: 'fridge',
  FREEZER: 'freezer',
  CHILLER: 'chiller',
  TAR_NIX_1: 'vtRoom1',
  TAR_NIX_2: 'vtRoom2',
  TAR_NIX_INVENTORY: 'tar_nix',
  PANTRY: 'pantry',
  VT_ROOM_1: 'vtRoom1',
  VT_ROOM_2: 'vtRoom2',
  TAR_NIX: 'tarNix',
  SWITCH_ZONE: 'switchZone',
  MOIST_ZONE: 'moistZone',
  FRESH_AREA: 'freshArea',
  UPPER_ZONE: 'upper',
  LOWER_ZONE: 'lower',
  FEM_BREL: 'femBrel',
} as const;
export type RefrigeratorZone = (typeof RefrigeratorZone)[keyof typeof RefrigeratorZone];

/** The types of food lists. */
export const RefrigeratorFoodListZone = {
  FRIDGE: 'fridge',
  FREEZER: 'freezer',
  TAR_NIX: 'tar_nix',
  PANTRY: 'pantry',
  CUSTOM: 'custom',
} as const;
export type RefrigeratorFoodListZone = (typeof RefrigeratorFoodListZone)[keyof typeof RefrigeratorFoodListZone];
