import type { AppState } from '@/app/core/AppState';
import { isRecord } from '@/services/model/shape';
import { appliancesSlice, KEPT_BY_MAC } from './appliancesSlice';

type Fields = Record<string, unknown>;
type Listener = () => void;
interface ObservedStore {
  getState(): AppState;
  subscribe(listener: Listener): Listener;
}

const BY_MAC: ReadonlySet<string> = new Set(KEPT_BY_MAC);

/** The keys whose values differ. Both records are compared by reference. */
function changedKeys(before: Fields, after: Fields): string[] {
  const changed: string[] = [];
  for (const key in after) if (before[key] !== after[key]) changed.push(key);
  for (const key in before) if (!(key in after)) changed.push(key);
  return changed;
}

/** The appliances whose data differs between two states, or undefined if anything else differs too. */
function changedAppliances(before: AppState, after: AppState): ReadonlySet<string> | undefined {
  if (changedKeys(before, after).some((slice) => slice !== appliancesSlice.name)) return undefined;
  const [old, now] = [appliancesSlice.select(before), appliancesSlice.select(after)] as unknown as [Fields, Fields];
  const changed = new Set<string>();
  for (const field of changedKeys(old, now)) {
    const [was, is] = [old[field], now[field]];
    if (!BY_MAC.has(field) || !isRecord(was) || !isRecord(is)) return undefined;
    for (const macAddress of changedKeys(was, is)) changed.add(macAddress);
  }
  return changed;
}

/** Subscribes to a store for many appliances at once, and notifies only the listeners that a change can concern. */
class ApplianceListeners {
  private readonly listeners = new Map<string, Set<Listener>>();
  private readonly store: ObservedStore;
  private seen: AppState;
  private isFrameAwaited = false;

  constructor(store: ObservedStore) {
    this.store = store;
    this.seen = store.getState();
    store.subscribe(this.notify);
  }

  add(macAddress: string, listener: Listener): Listener {
    const own = this.listeners.get(macAddress) ?? new Set();
    this.listeners.set(macAddress, own.add(listener));
    return () => void own.delete(listener);
  }

  private readonly notify = () => {
    const before = this.seen;
    this.seen = this.store.getState();
    const changed = changedAppliances(before, this.seen);
    if (changed) this.tell(changed);
    else if (!this.isFrameAwaited) {
      this.isFrameAwaited = true;
      requestAnimationFrame(this.tellAll);
    }
  };

  private readonly tellAll = () => {
    this.isFrameAwaited = false;
    this.tell(this.listeners.keys());
  };

  private tell(macAddresses: Iterable<string>) {
    for (const macAddress of macAddresses) this.listeners.get(macAddress)?.forEach((listener) => listener());
  }
}

const byStore = new WeakMap<ObservedStore, ApplianceListeners>();

/**
 * Subscribes to all changes of the store but those of other appliances' data. Returns the function that ends it. A home
 * gets a status message every moment, and most subscribers show a single appliance. Changes beyond the appliances' own
 * data are told once a frame, as opening a page makes dozens of them.
 */
export function subscribeToAppliance(store: ObservedStore, macAddress: string, listener: Listener): Listener {
  const listeners = byStore.get(store) ?? new ApplianceListeners(store);
  byStore.set(store, listeners);
  return listeners.add(macAddress, listener);
}
