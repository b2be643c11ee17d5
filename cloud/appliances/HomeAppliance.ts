/*
 * Holds the state of a simulated appliance and tells the listeners what happens to it. Changed
 * values go into `status` at once, but reach `shadow` and the listeners only while the appliance
 * is connected. Cycles start and end per unit, and are announced even without a connection. What a
 * command does and how time passes is decided by the simulation, which calls these methods.
 */
import type { Model } from '@/appliances/catalogue/Model';
import type { Appliance, LastActivity, ShadowParameter } from '@/appliances/model/Appliance';
import type { CommandHistory, ConnectionEvent, ListedAppliance } from '@/appliances/model/ApplianceSnapshot';
import { behaviourOf, dictionaryOf } from './kinds';
import type { Listeners } from './Listeners';
import { Unit } from './Unit';

export interface StatusChange {
  parName: string;
  parOldVal: string;
  parNewVal: string;
}

/** A program under way, as the cloud keeps it. */
export type Activity = LastActivity & { id: number; activityStarted: string };

export type Status = Record<string, string>;

/**
 * A simulated appliance. `status` contains its real values, `shadow` the last ones that the cloud has received. While
 * it's disconnected they differ; when it reconnects it reports all of them, as of then.
 */
export class HomeAppliance {
  readonly record: Appliance;
  readonly model: Model;
  readonly units: readonly Unit[];
  readonly status: Status;
  readonly shadow: Record<string, ShadowParameter> = {};
  readonly history: CommandHistory[] = [];
  connection: ConnectionEvent;
  /** How it responds to commands: it obeys, refuses, or doesn't respond at all. */
  answers: 'obeys' | 'refuses' | 'silent' = 'obeys';
  private readonly listeners: Listeners;

  constructor(record: Appliance, model: Model, status: Status, listeners: Listeners, isConnected = true) {
    const behaviour = behaviourOf(model);
    // A behaviour without units becomes a single unit with an empty prefix, so the simulation can
    // loop over units in either case.
    const units = 'units' in behaviour ? behaviour.units : { '': behaviour };
    this.record = record;
    this.model = model;
    this.units = Object.entries(units).map(([prefix, own]) => new Unit(this, own, prefix));
    this.status = { ...status };
    this.listeners = listeners;
    // Needs `record` to be set already, because the event contains the MAC address.
    this.connection = this.connectionEvent(isConnected);
    const lastUpdate = new Date().toISOString();
    for (const [name, parNewVal] of Object.entries(status)) this.shadow[name] = { parNewVal, lastUpdate };
  }

  get macAddress() {
    return this.record.macAddress;
  }

  /** Everything that it can be told. */
  get commands() {
    return dictionaryOf(this.model);
  }

  get activity() {
    // If several units are running, only the first one's activity is shown.
    return this.units.find((unit) => unit.activity)?.activity;
  }

  get isConnected() {
    return this.connection.category === 'CONNECTED';
  }

  change(values: Status) {
    Object.assign(this.status, values);
    this.report();
  }

  connect(isConnected: boolean) {
    // Without a real change there is no event and no full report.
    if (isConnected === this.isConnected) return;
    // Has to precede `report`, which does nothing while the appliance counts as disconnected.
    // After a disconnection that call therefore has no effect.
    this.connection = this.connectionEvent(isConnected);
    this.listeners.tell('connectionChanged', this);
    this.report(true);
  }

  executed(command: CommandHistory) {
    // Changes the passed object itself, so the entry that is already in `history` gets the time
    // too.
    command.timestampExecuted = new Date().toISOString();
    this.listeners.tell('commandExecuted', this, command);
  }

  /** Starts a program. The listeners are called after `start` has changed the status. */
  startCycle(unit: Unit, program: LastActivity, start: () => void) {
    const now = new Date();
    // The id is the time's last six digits: 1700000123456 gives 123456. Ids can recur, since the
    // range starts again after 1000 seconds.
    const activity = { ...program, id: now.getTime() % 1_000_000, activityStarted: now.toISOString() };
    // Set before `start` runs, because the simulation derives the first phase from the activity's
    // parameters. `record.lastActivity` is the same object, so it also receives the end time
    // later.
    unit.activity = activity;
    this.record.lastActivity = activity;
    start();
    this.listeners.tell('cycleStarted', this, activity);
  }

  endCycle(unit: Unit, how: 'completed' | 'stopped') {
    const { activity } = unit;
    // Stopping a unit that has no program under way is not announced.
    if (!activity) return;
    unit.activity = undefined;
    activity.activityEnded = new Date().toISOString();
    this.listeners.tell('cycleEnded', this, activity, how);
  }

  /** The appliance as the list of appliances shows it. */
  snapshot(): ListedAppliance {
    return {
      ...this.record,
      connectionStatus: { category: this.connection.category },
      lastShadow: { parameters: { ...this.shadow } },
      lastConnEvent: this.connection,
      commandHistory: this.history[0] ?? {},
      activity: this.activity ? { ...this.activity } : {},
    };
  }

  private report(repeatsAll = false) {
    if (!this.isConnected) return;
    const lastUpdate = new Date().toISOString();
    // A temperature going from 5 to 6 gives `parOldVal` "5" and `parNewVal` "6". A name that the
    // shadow lacks has "" as its old value. When everything is repeated, unchanged values have the
    // same old and new value.
    const changes = Object.entries(this.status)
      .map(([parName, parNewVal]) => ({ parName, parOldVal: this.shadow[parName]?.parNewVal ?? '', parNewVal }))
      .filter(({ parOldVal, parNewVal }) => repeatsAll || parOldVal !== parNewVal);
    // Entries are replaced, not modified, so snapshots taken earlier keep their values.
    for (const { parName, ...values } of changes) this.shadow[parName] = { ...values, lastUpdate };
    if (changes.length) this.listeners.tell('statusChanged', this, changes);
  }

  private connectionEvent(isConnected: boolean): ConnectionEvent {
    const now = new Date();
    return {
      category: isConnected ? 'CONNECTED' : 'DISCONNECTED',
      macAddress: this.macAddress,
      instantTime: now.toISOString(),
      timestampEvent: now.getTime(),
    };
  }
}
