/*
 * Puts together a household in two steps: a list of furnishings written by hand, then a plain
 * appliance for the types that the list lacks. The list is exported because households.ts repeats
 * its entries that have no runs, isOffline, isShared or status to fill its largest home, so a
 * change here alters that home too. The order matters as well: generated MAC addresses depend on
 * an appliance's position, so an entry inserted in the middle changes the addresses of those after
 * it. The group at the end finds its members by nickName, so renaming one of them takes it out of
 * the group.
 */
import { robots } from '@/appliances/catalogue/families/cleaners';
import { airConditioners } from '@/appliances/catalogue/families/airConditioners';
import { airPurifiers } from '@/appliances/catalogue/families/climate';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { dryers } from '@/appliances/catalogue/families/dryers';
import { heatPumps } from '@/appliances/catalogue/families/heatPumps';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { hoods } from '@/appliances/catalogue/families/hoods';
import { ovens } from '@/appliances/catalogue/families/ovens';
import { refrigerators } from '@/appliances/catalogue/families/refrigerators';
import { airFryers, kettles } from '@/appliances/catalogue/families/smallKitchen';
import { televisions } from '@/appliances/catalogue/families/televisions';
import { washerDryers, washingMachines } from '@/appliances/catalogue/families/washers';
import { waterHeaters } from '@/appliances/catalogue/families/waterHeaters';
import { wineCellars } from '@/appliances/catalogue/families/wineCellars';
import { modelsOf } from '@/appliances/catalogue/Model';
import { ApplianceType } from '@/appliances/model/ApplianceType';
import { usualModelOf } from '../appliances/catalogue';
import type { Furnishing, Household } from './Household';

/** A type that the app doesn't know, as a later version of the cloud could send it. */
const { unknown } = modelsOf('XK' as never, { brand: 'tresk' }, { unknown: ['TXK 1'] });

/** Those that their owners have given a name, with each state that an appliance can be in. */
export const namedAppliances: Furnishing[] = [
  {
    model: washerDryers.kormelPro,
    nickName: 'Washer-dryer',
    lastPrograms: ['MIXED', 'RESISTANT_COTTON', 'CARE_14'].map((name) => `PROGRAMS.WM_WD.${name}`),
  },
  {
    model: washingMachines.vokra317,
    nickName: 'Waschmaschine im Hauswirtschaftsraum neben der Kellertreppe',
    runs: { programName: 'PROGRAMS.WM_WD.RESISTANT_COTTON', minutesLeft: 47 },
  },
  { model: dryers.kw5, nickName: 'Dryer' },
  { model: dishwashers.q36, nickName: 'Geschirrspüler' },
  { model: ovens.vision, nickName: 'Oven' },
  { model: hobs.kivra6, nickName: 'Hob' },
  { model: hoods.tresk, nickName: 'Hood' },
  { model: refrigerators.brik83Kivra7, nickName: 'Kühlschrank' },
  { model: wineCellars.kivra50, nickName: 'Wine cellar' },
  { model: airConditioners.room, nickName: 'Living room' },
  { model: airConditioners.smallRoom, nickName: 'Schlafzimmer', status: { onOffStatus: '0' } },
  { model: airPurifiers.purifier, nickName: 'Air purifier' },
  { model: heatPumps.twoZones, nickName: 'Wärmepumpe' },
  { model: waterHeaters.wq5, nickName: 'Water heater' },
  { model: robots.robot, nickName: 'Robert' },
  { model: kettles.kivra7, nickName: 'Kettle' },
  { model: televisions.television, nickName: 'Television' },
  { model: airFryers.contentsOnly, nickName: 'Air fryer' },
  { model: dryers.kw4, nickName: 'Dryer in the holiday flat', isOffline: true },
  { model: dishwashers.q31, nickName: 'Dishwasher in the office', status: { errors: '04', machMode: '6' } },
  { model: washingMachines.vokra142, nickName: "Grandma's washing machine", isShared: true },
  { model: unknown, nickName: 'Ice-cream maker' },
  { model: wineCellars.virtual, nickName: 'Wines at the cottage' },
];

/**
 * Goes through the types that the app knows and keeps those that no entry above has, compared by
 * applianceTypeName. An entry counts for its type whatever its state, so one that is offline or
 * shared is enough to leave the type out here. A type without a usual model yields an empty array,
 * which flatMap() drops, so it gets no appliance at all. This runs once, when the module loads,
 * and therefore has to stand below the list that it reads.
 */
const otherTypes = Object.values(ApplianceType)
  .filter((type) => !namedAppliances.some(({ model }) => model.record.applianceTypeName === type))
  .flatMap((type) => usualModelOf(type) ?? []);

/** A full house: an appliance of every type. */
export const familyHome: Household = {
  email: 'home@kuv.example',
  name: 'Anna',
  surname: 'Berger',
  country: 'AT',
  isLivedIn: true,
  appliances: [...namedAppliances, ...otherTypes.map((model) => ({ model }))],
  groups: [{ name: 'Whole flat', members: ['Living room', 'Schlafzimmer'] }],
};
