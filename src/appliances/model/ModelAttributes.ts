/** What the app reads of a model's attributes. Its command dictionary lists them by name. */
export type ModelAttributes = {
  readonly [Name in Washing | Cooking | Cooling | HeatPump | Update]?: string;
};

type Washing =
  | 'platform'
  /** The detergent-tank pass. */
  | 'dvMode'
  | 'structure'
  /** Such as "autodose|halfLoadPro". */
  | 'option'
  | 'optCompatibility'
  | 'drawerType'
  | 'tankPosition'
  | 'baskets'
  | 'endOfCycleLock'
  | 'hTypeOptions'
  | 'photoPlasmaFunction'
  | 'remainingTimeMainCycle'
  | 'userInterface'
  | 'installation';

type Cooking =
  | 'seriesVersion'
  /** How many it takes. */
  | 'probe'
  /** "wired" or "wireless". */
  | 'probeType'
  | 'preheatType'
  | 'cleaningType'
  | 'descaling'
  | 'jollySlots'
  | 'cewMacAddress'
  | 'power'
  | 'zoneCombination'
  | 'zoneConfig'
  | 'zoneConfiguration'
  | 'skeuoMap'
  | 'seasonalRecipesBundleName'
  | 'seasonalRecipesBundleVersion';

type Cooling =
  | 'zones'
  /** What the variable rooms are, such as "tarNix". */
  | 'vtRoom1'
  | 'vtRoom2'
  | 'tarNixPro'
  | 'tarNixSpecial'
  | 'tarNixManualTemperature'
  | 'combinedRooms';

type HeatPump = 'configSetup' | `zone${string}Type` | 'dhwTankHeaterStatus';

/** The second download of an appliance that has just been added. */
type Update = 'eppDownload' | 'eppParserSet';
