/*
 * Lists the accounts of the cloud, from an empty home to one with 200 appliances, as data for
 * furnish(). The large home is computed from the named appliances of the family home, and a
 * smaller one takes its first five. Everything derives from the index, so the homes are the same
 * in every run.
 */
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { catalogue } from '../appliances/catalogue';
import { climateHome } from './climateHome';
import { energyHome } from './energyHome';
import { familyHome, namedAppliances } from './familyHome';
import type { Furnishing, Household } from './Household';

const washerDryer: Furnishing = {
  model: washerDryers.kormelPro,
  nickName: 'Washer-dryer',
  lastPrograms: ['PROGRAMS.WM_WD.MIXED'],
};

const rooms = ['Room', 'Zimmer', 'Flat', 'Wohnung'];
/**
 * Only entries without a special state are repeated, so that the index alone decides which copies
 * run or are offline.
 */
const kinds = namedAppliances.filter(
  ({ runs, isOffline, isShared, status }) => !runs && !isOffline && !isShared && !status,
);

/** A caretaker's houses: one in ten appliances runs, one in twenty is offline. */
const manyAppliances = Array.from({ length: 200 }, (_, index): Furnishing => {
  // Starts again from the first kind when the list is used up. The number in the name, index + 1,
  // keeps repeated kinds apart, as in "Room 1" and "Zimmer 2".
  const kind = kinds[index % kinds.length]!;
  // Used for every tenth appliance only, so the minutes are 15, 25, 35, 45 and 55 in turn. Index
  // 50 begins again with 15. Offline ones have an index such as 7 or 27, so none of them is
  // running.
  const runs = { programName: 'PROGRAMS.WM_WD.MIXED', minutesLeft: 15 + (index % 50) };
  return {
    ...kind,
    nickName: `${rooms[index % rooms.length]} ${index + 1}: ${kind.nickName}`,
    isOffline: index % 20 === 7,
    ...(index % 10 === 0 && {
      ...washerDryer,
      nickName: `${rooms[index % rooms.length]} ${index + 1}: Washer-dryer`,
      runs,
    }),
  };
});

export const PASSWORD = 'Waschtag-1';

/** The accounts that exist at the start. `startCloud()` offers the first one for the sign-in. */
export const households: Household[] = [
  familyHome,
  { email: 'single@kuv.example', name: 'Tom', surname: 'Keller', country: 'GB', appliances: [washerDryer] },
  { email: 'empty@kuv.example', name: 'Eva', surname: 'Rossi', country: 'IT', appliances: [] },
  { email: 'few@kuv.example', name: 'Mia', surname: 'Lind', country: 'AT', appliances: manyAppliances.slice(0, 5) },
  {
    email: 'many@kuv.example',
    name: 'Max',
    surname: 'Obermüller-Wiesenthal',
    country: 'AT',
    appliances: manyAppliances,
  },
  {
    email: 'code@kuv.example',
    name: 'Clara',
    surname: 'Novak',
    country: 'PL',
    wantsCode: true,
    appliances: [washerDryer],
  },
  {
    email: 'variants@kuv.example',
    name: 'Vera',
    surname: 'Conti',
    country: 'IT',
    isLivedIn: true,
    appliances: catalogue.map((model) => ({ model, nickName: model.id })),
  },
  {
    email: 'promo@kuv.example',
    name: 'Paula',
    surname: 'Marsh',
    country: 'GB',
    isLivedIn: true,
    appliances: [washerDryer],
  },
  { email: 'new@kuv.example', name: 'Nils', surname: 'Dupont', country: 'FR', lacksData: true, appliances: [] },
  climateHome,
  energyHome,
];
