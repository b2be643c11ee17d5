/*
 * Keeps the favourites that are changed during a demo session, in memory only. Until the first
 * change a list is worked out from the catalogue on each read; a change stores the whole new list,
 * which from then on replaces it.
 */
import { perSession } from '@/app/core/untilSessionEnds';
import type { Reminder } from '../favourites/model/Reminder';
import type { FavoriteCommand } from '../model/appliancesEndpoints';
import { demoAppliances } from './demoAppliances';
import { favouritesOf } from './demoCommands';

/** By MAC address. */
const changed = perSession(() => new Map<string, readonly FavoriteCommand[]>());

const isNamed = (id: string) => (favourite: FavoriteCommand) => favourite.id === id || favourite.SK === id;

/**
 * An address that is neither changed nor in the demo's home gives an empty list.
 */
function at(macAddress: string): readonly FavoriteCommand[] {
  const appliance = demoAppliances.find((one) => one.macAddress === macAddress);
  return changed().get(macAddress) ?? (appliance ? favouritesOf(appliance) : []);
}

const change = (macAddress: string, to: (favourites: readonly FavoriteCommand[]) => readonly FavoriteCommand[]) =>
  void changed().set(macAddress, to(at(macAddress)));

/** The favourites of the demo's appliances, with their reminders. */
export const demoFavourites = {
  at,
  find: (macAddress: string, id: string) => at(macAddress).find(isNamed(id)),

  add(macAddress: string, data: FavoriteCommand) {
    // The data is spread last, so an id that it brings replaces the generated one.
    const favourite = { id: `demo-${Date.now()}`, ...data };
    change(macAddress, (known) => [...known, favourite]);
    return favourite;
  },
  remove(macAddress: string, id: string) {
    const isGone = isNamed(id);
    change(macAddress, (known) => known.filter((favourite) => !isGone(favourite)));
  },
  /** Without a reminder the favourite's present one is deleted. A reminder has the id of its favourite. */
  remind(macAddress: string, id: string, reminder?: Reminder) {
    const isMeant = isNamed(id);
    // The favourite is copied, not altered, so lists that were handed out before stay as they
    // were.
    change(macAddress, (known) => known.map((one) => (isMeant(one) ? { ...one, reminder } : one)));
  },
};
