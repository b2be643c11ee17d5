/*
 * Describes one household as plain data, which furnish() turns into an account with appliances.
 * The names in the groups must repeat a nickName exactly, because members are found by comparing
 * the two.
 */
import { airConditioners as units } from '@/appliances/catalogue/families/airConditioners';
import type { Household } from './Household';

/**
 * Shared by the units that start switched off. createAppliance() spreads it over the first status
 * of the model, so the other values stay as they are.
 */
const off = { onOffStatus: '0' };

/** A flat above a shop, with every kind of air conditioner. */
export const climateHome: Household = {
  email: 'climate@kuv.example',
  name: 'Carla',
  surname: 'Bianchi',
  country: 'IT',
  appliances: [
    { model: units.room, nickName: 'Living room', unitConfiguration: '1_TO_1' },
    { model: units.smallRoom, nickName: 'Bedroom', status: off, lastPrograms: ['PROGRAMS.AC.IOT_COOL'] },
    { model: units.vux, nickName: 'Study', unitConfiguration: '1_TO_2', status: off },
    { model: units.compactCassette, nickName: 'Office' },
    { model: units.cassette, nickName: 'Shop' },
    { model: units.duct, nickName: 'Stockroom', status: { machMode: '2', humidityIndoor: '71' } },
    { model: units.console, nickName: 'Workshop', status: { machMode: '4', tempSel: '19', tempIndoor: '16' } },
    { model: units.room, nickName: 'Mum’s bedroom', isShared: true },
  ],
  pinned: ['Living room', 'Study', 'Shop', 'Stockroom'],
  groups: [{ name: 'Flat', members: ['Living room', 'Bedroom'] }],
};
