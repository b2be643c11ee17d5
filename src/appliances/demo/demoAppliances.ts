/*
 * Puts together the home that the demo shows, as a list whose entries pair a MAC address with a
 * catalogue model. The model brings the record and the programs, and the entry adds what is
 * special to this one appliance: a name key or a few differing status values. Other demo code
 * finds an entry by its address, for instance to work out its favourites. The addresses from
 * MacAddressAppDemo are shared through that constant, while those of the two air conditioners are
 * repeated as plain text in the demo's group, so both places must change together.
 */
import { cordlessVacuums, robots } from '../catalogue/families/cleaners';
import { airConditioners } from '../catalogue/families/airConditioners';
import { airPurifiers, airScanners } from '../catalogue/families/climate';
import { dishwashers } from '../catalogue/families/dishwashers';
import { dryers, garmentCabinets } from '../catalogue/families/dryers';
import { heatPumps } from '../catalogue/families/heatPumps';
import { hobs } from '../catalogue/families/hobs';
import { hoods } from '../catalogue/families/hoods';
import { laundryCentres } from '../catalogue/families/laundryCentres';
import { microwaves, ovens, probes } from '../catalogue/families/ovens';
import { freezers, refrigerators } from '../catalogue/families/refrigerators';
import { airFryers, blenders, kettles, toasterOvens } from '../catalogue/families/smallKitchen';
import { televisions } from '../catalogue/families/televisions';
import { washerDryers } from '../catalogue/families/washers';
import { heatPumpWaterHeaters, inverters, waterHeaters } from '../catalogue/families/waterHeaters';
import { wineCellars } from '../catalogue/families/wineCellars';
import type { Model } from '../catalogue/Model';
import { MacAddressAppDemo } from '../model/MacAddressAppDemo';

/**
 * Two entries may point to the same model object, as the living room and bedroom air conditioners
 * do. What differs between them therefore belongs in the entry: a change to the model would show
 * on both.
 */
export interface DemoAppliance {
  /**
   * Identifies the appliance throughout the demo, so it has to be unique: a lookup takes the first
   * match and would never reach a second one. It is compared as plain text, and values such as
   * 're-fr-ig-er-ra-to' aren't hexadecimal, so it can't be parsed as a real address.
   */
  macAddress: string;
  /**
   * Decides by its record's type and brand which favourites the appliance gets, and by its
   * programs which of them remain.
   */
  model: Model;
  /** The text key of a name, where its type alone wouldn't do. */
  nameKey?: string;
  /** Values that differ from those of an idle appliance of the model. */
  status?: Record<string, string>;
}

/** In the order of the home: first one of each kind that shows most, and last the further brands of a kind. */
export const demoAppliances: readonly DemoAppliance[] = [
  { macAddress: MacAddressAppDemo.WD_PELVA, model: washerDryers.lindraPro },
  { macAddress: MacAddressAppDemo.DW_PELVA, model: dishwashers.q31 },
  { macAddress: 're-fr-ig-er-ra-to', model: refrigerators.brik83Kivra7 },
  { macAddress: '3c-71-bf-bd-32-2c', model: ovens.qem },
  { macAddress: '80-7d-3a-b6-21-f0', model: hobs.kivra4 },
  { macAddress: 'ro-bo-tv-ac-uu-m1', model: robots.robot },
  { macAddress: 'g9-b2-c3-d4-e5-f6', model: wineCellars.kivra50 },
  { macAddress: 'he-at-pu-mp-00-01', model: heatPumps.twoZones, status: { tempOutdoor: '16' } },
  { macAddress: 'b4-e6-2d-d8-d9-71', model: airConditioners.room, nameKey: 'DEMO.ROOMS.LIVING_ROOM' },
  {
    macAddress: 'b4-e6-2d-d8-d9-72',
    model: airConditioners.room,
    nameKey: 'DEMO.ROOMS.BEDROOM',
    status: { onOffStatus: '0', tempIndoor: '26' },
  },
  { macAddress: 'te-le-vi-si-on-01', model: televisions.television },
  { macAddress: MacAddressAppDemo.TD_PELVA, model: dryers.kw4 },
  { macAddress: 'ca-me-ra-ov-en-01', model: ovens.vision, nameKey: 'DEMO.NAMES.CAMERA_OVEN' },
  { macAddress: 'co-ok-in-gp-ro-b1', model: probes.probe },
  { macAddress: 'hh-oo-oo-dd-00-11', model: hoods.mordan },
  { macAddress: 'mi-cr-ow-av-e0-01', model: microwaves.combi },
  { macAddress: 'to-as-te-ro-ve-n1', model: toasterOvens.kivra7 },
  { macAddress: 'ai-rf-ry-er-00-01', model: airFryers.connected },
  { macAddress: 'ke-tt-le-00-00-01', model: kettles.kivra7 },
  { macAddress: 'bl-en-de-r0-00-01', model: blenders.kivra7 },
  { macAddress: 'fr-ee-ze-r0-00-01', model: freezers.monodoor },
  { macAddress: 'ai-rp-ur-if-ie-r1', model: airPurifiers.purifier },
  { macAddress: 'ai-rs-ca-nn-er-01', model: airScanners.scanner },
  { macAddress: 'in-ve-rt-er-00-01', model: inverters.inverter, nameKey: 'DEMO.NAMES.IN' },
  { macAddress: 'wa-te-rh-ea-te-r1', model: waterHeaters.ub3 },
  { macAddress: 'hp-wa-te-rh-ea-t1', model: heatPumpWaterHeaters.usual },
  { macAddress: 'co-rd-le-ss-va-c1', model: cordlessVacuums.tx8 },
  { macAddress: 'ga-rm-en-tc-ab-01', model: garmentCabinets.cabinet, nameKey: 'DEMO.NAMES.NC' },
  { macAddress: 'la-un-dr-yc-en-01', model: laundryCentres.lc },
  { macAddress: MacAddressAppDemo.WD_TRESK, model: washerDryers.plovendar },
  { macAddress: MacAddressAppDemo.WD_MORDAN, model: washerDryers.mordan },
  { macAddress: MacAddressAppDemo.TD_TRESK, model: dryers.plomb4k1 },
  { macAddress: MacAddressAppDemo.TD_MORDAN, model: dryers.plain },
  { macAddress: MacAddressAppDemo.DW_TRESK, model: dishwashers.q42 },
  { macAddress: MacAddressAppDemo.DW_MORDAN, model: dishwashers.q36 },
];
