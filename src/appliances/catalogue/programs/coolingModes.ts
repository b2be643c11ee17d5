/*
 * Turns small text tables of cooling modes into programs for one model. `modesOf` takes a table
 * and gives back a function from the model's attributes to its programs, while `switchesIn` reads
 * the same table for the settings that go with it, leaving out names that begin with `tempSel`. A
 * mode's number is the position of its row, so a row can be added at the end, but inserting or
 * moving one renumbers those after it.
 */
import { makePrograms, readRows, type Programs } from '../programTable';
import { readValues } from '../readValues';

// A mode belongs to the zones that it names, and sets a switch or a temperature. A variable room stands here by its
// function: the model's attributes tell which room that is.

export const combiModes = `
  mode          zones             sets
  SUPER_COOL    fridge            quickModeZ1=1
  SUPER_FREEZE  freezer           quickModeZ2=1
  AUTO_SET      fridge|freezer    intelligenceMode=1
  HOLIDAY       fridge|tarNix     holidayMode=1
  ZERO_FRESH    tarNix            tempSelZ3=0
  QUICK_COOL    tarNix            tempSelZ3=2
  CHEESE        tarNix            tempSelZ3=3
  FRUIT_AND_VEG tarNix|switchZone tempSelZ3=5
  SOFT_FROZEN   switchZone        tempSelZ4=-5
  SEA_FOOD      switchZone        tempSelZ4=-3
  KEEP_FRESH    switchZone        tempSelZ4=0
  COLD_DRINKS   switchZone        tempSelZ4=2
  TEA           switchZone        tempSelZ4=4
  CHILLER       freshArea|chiller zeroDegreeMode=1
  FISH_AND_MEAT femBrel           tempSelZ4=0
  MILK_AND_EGGS femBrel|grevoli   tempSelZ4=2
  VEGETABLES    moistZone|grevoli tempSelZ4=3
  FRUITS        moistZone|grevoli tempSelZ4=5
`;

/**
 * QUICK_COOL sets `quickModeZ1` here, as SUPER_COOL does in the combi table, where QUICK_COOL sets
 * a temperature instead. The name of a mode does not settle what it sets.
 */
export const uprightModes = `
  mode         zones          sets
  ECO_MODE     fridge|freezer energySavingStatus=1
  SUPER_FREEZE freezer        quickModeZ2=1
  QUICK_COOL   fridge         quickModeZ1=1
  SHOCK_FREEZE freezer        shockFreezeMode=1
`;

export const twoZoneRefrigeratorModes = `
  mode          zones sets
  SUPER_COOL    upper quickModeZ1=1
  HOLIDAY       upper holidayMode=1
  FRIDGE_UZ     upper fridgeModeUZ=1
  FRUIT_AND_VEG lower fruitAndVegModeLZ=1
  ZERO_FRESH    lower zeroFreshModeLZ=1
  SOFT_FROZEN   lower softFreezeMode=1
`;

/**
 * SUPER_FREEZE is number 1 here and number 2 in the upright table, so a number has a meaning only
 * together with its table.
 */
export const freezerModes = `
  mode         zones          sets
  SUPER_FREEZE freezer        quickModeZ2=1
  ECO_MODE     fridge|freezer energySavingStatus=1
`;

export const twoZoneFreezerModes = `
  mode            zones sets
  FREEZER_UZ      upper freezeModeUZ=1
  SUPER_FREEZE_UZ upper superFreezeModeUZ=1
  SOFT_FREEZE     upper softFreezeMode=1
  FREEZER_LZ      lower freezeModeLZ=1
  SUPER_FREEZE_LZ lower quickModeZ2=1
  DEEP_FREEZE     lower deepFreezeModeLZ=1
`;

/** A mode that is a switch is also a setting, off at first. */
export const switchesIn = (rows: string) =>
  Object.fromEntries(
    readRows(rows)
      .flatMap(({ sets = '' }) => Object.keys(readValues(sets)))
      .flatMap((name) => (name.startsWith('tempSel') ? [] : [[name, 'off']])),
  );

/** The modes of a model, for the zones that it has. Those that it sets by temperature alone get none. */
export const modesOf =
  (type: 'REF' | 'FRE', rows: string, ...withoutModes: string[]) =>
  (attributes: Readonly<Record<string, string>>): Programs => {
    // Without a `zones` attribute a model counts as having all four plain zones, and the table
    // alone decides which of them matter.
    const own = attributes.zones?.split('|') ?? ['fridge', 'freezer', 'upper', 'lower'];
    // A zone that the model lacks by name may be the function of a variable room. With `vtRoom1`
    // set to `tarNix`, the zone `tarNix` becomes `vtRoom1`; if both rooms have that function, both
    // are returned.
    const placesOf = (zone: string) =>
      own.includes(zone) ? [zone] : ['vtRoom1', 'vtRoom2'].filter((room) => attributes[room] === zone);
    const tables = readRows(rows).flatMap(({ mode, zones = '', sets = '' }, index) => {
      // `withoutModes` is compared with the zone as the table writes it, so a variable room is
      // left out by its function and not by its room name.
      const places = zones.split('|').flatMap((zone) => (withoutModes.includes(zone) ? [] : placesOf(zone)));
      // Counted over the whole table before modes drop out: HOLIDAY in the combi table stays 4 on
      // a model without a freezer.
      const number = String(index + 1);
      const common = { prCode: number, prPosition: number, '+remoteVisible': '1', '+zone': `${places.join('|')}*` };
      // Each mode gets a table of its own with a single row, because `common` holds the parameter
      // that only this mode sets.
      const table = {
        prefix: `PROGRAMS.${type}.`,
        rows: `program\n${mode}`,
        common: { ...common, ...readValues(sets) },
      };
      // A mode that finds no place is dropped; its `+zone` would otherwise be a lone star.
      return places.length > 0 ? [table] : [];
    });
    return makePrograms(...tables);
  };
