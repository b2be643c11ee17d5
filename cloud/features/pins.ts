/*
 * Stores which appliances a person has pinned and gives them to both the app's request and the
 * home module. Both go through the same filter, so they agree on which pins are shown. Pins hold
 * only the appliance's `macAddress`.
 */
import { appliancesEndpoints } from '@/appliances/model/appliancesEndpoints';
import type { PinnedAppliance } from '@/services/model/records/PinnedAppliance';
import type { Person } from '../accounts/Person';
import { kept } from '../api/answers';
import { serve } from '../api/Client';
import type { Feature } from '../Feature';

const PINS = 'api/commands/pins';
const everyday = ['Washer-dryer', 'Geschirrspüler', 'Oven', 'Kühlschrank'];

export const feature: Feature = ({ homes }) => {
  /** Pins of removed appliances are left out. */
  const pinsOf = (person: Person) =>
    ((person.records.read(PINS) ?? []) as PinnedAppliance[]).filter(({ macAddress }) => homes.find(macAddress, person));

  return {
    clients: [
      serve('commands', appliancesEndpoints, {
        retrievePinnedAppliances: ({ person }) => ({ payload: pinsOf(person) }),
        updatePinnedAppliances: kept(),
      }),
    ],
    homeModules: { pinnedAppliances: ({ person }) => pinsOf(person) },
    // An explicit `pinned` list wins; without one, a lived-in home pins the everyday names and
    // others pin nothing. Names match `nickName` exactly, so names that no appliance bears are
    // ignored.
    furnishHome({ person, isLivedIn, pinned: names = isLivedIn ? everyday : [] }, appliances) {
      if (names.length === 0) return;
      const pinned = appliances.filter(({ record }) => names.includes(record.nickName ?? ''));
      person.records.replace(
        PINS,
        pinned.map(({ macAddress }) => ({ macAddress })),
      );
    },
  };
};
