import type { Appliance, LastActivity, ShadowParameter } from '@/appliances/model/Appliance';
import type { CommandHistory, ConnectionEvent, ListedAppliance } from '@/appliances/model/ApplianceSnapshot';

export interface StatusChange {
  parName: string;
  parOldVal: string;
  parNewVal: string;
}

/** A program under way, as the cloud keeps it. */
export type Activity = LastActivity & { id: number; activityStarted: string };

/** Who is told what an appliance reports. */
export interface Listener {
  statusChanged(appliance: HomeAppliance, changes: StatusChange[]): void;
  connectionChanged(appliance: HomeAppliance): void;
  commandExecuted(appliance: HomeAppliance, command: CommandHistory): void;
  cycleStarted(appliance: HomeAppliance, activity: Activity): void;
  cycleEnded(appliance: HomeAppliance, activity: Activity): void;
}

export type Status = Record<string, string>;

/**
 * An appliance in somebody's home. `status` is its own truth; `shadow` is what the cloud last heard of it. While it
 * is disconnected the two drift apart, and it reports the difference when it's back.
 */
export class HomeAppliance {
  readonly record: Appliance;
  readonly status: Status;
  readonly shadow: Record<string, ShadowParameter> = {};
  readonly history: CommandHistory[] = [];
  activity?: Activity;
  connection: ConnectionEvent;
  /** How it takes commands: as it should, with a refusal, or without any answer. */
  answers: 'obeys' | 'refuses' | 'silent' = 'obeys';
  private readonly listener: Listener;

  constructor(record: Appliance, status: Status, listener: Listener, isConnected = true) {
    this.record = record;
    this.status = { ...status };
    this.listener = listener;
    this.connection = this.connectionEvent(isConnected);
    const lastUpdate = new Date().toISOString();
    for (const [name, parNewVal] of Object.entries(status)) this.shadow[name] = { parNewVal, lastUpdate };
  }

  get macAddress() {
    return this.record.macAddress;
  }

  get isConnected() {
    return this.connection.category === 'CONNECTED';
  }

  change(values: Status) {
    Object.assign(this.status, values);
    this.report();
  }

  connect(isConnected: boolean) {
    if (isConnected === this.isConnected) return;
    this.connection = this.connectionEvent(isConnected);
    this.listener.connectionChanged(this);
    this.report();
  }

  executed(command: CommandHistory) {
    command.timestampExecuted = new Date().toISOString();
    this.listener.commandExecuted(this, command);
  }

  /** Begins a program. Whoever listens is told when `start` has changed the status. */
  startCycle(program: LastActivity, start: () => void) {
    const now = new Date();
    this.activity = { ...program, id: now.getTime() % 1_000_000, activityStarted: now.toISOString() };
    this.record.lastActivity = this.activity;
    start();
    this.listener.cycleStarted(this, this.activity);
  }

  endCycle() {
    const { activity } = this;
    if (!activity) return;
    this.activity = undefined;
    activity.activityEnded = new Date().toISOString();
    this.listener.cycleEnded(this, activity);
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

  private report() {
    if (!this.isConnected) return;
    const lastUpdate = new Date().toISOString();
    const changes = Object.entries(this.status)
      .map(([parName, parNewVal]) => ({ parName, parOldVal: this.shadow[parName]?.parNewVal ?? '', parNewVal }))
      .filter(({ parOldVal, parNewVal }) => parOldVal !== parNewVal);
    for (const { parName, ...values } of changes) this.shadow[parName] = { ...values, lastUpdate };
    if (changes.length) this.listener.statusChanged(this, changes);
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
