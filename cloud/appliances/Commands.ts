import { setTimeout as wait } from 'node:timers/promises';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { Refusal } from '../http/Refusal';
import type { HomeAppliance } from './HomeAppliance';
import type { Command, Simulation } from './Simulation';

/** A received command with its result. */
export interface ReceivedCommand {
  receivedAt: string;
  macAddress: string;
  via: 'http' | 'mqtt';
  /** Undefined until the appliance has responded. */
  answer?: string;
  command: unknown;
}

const isParameterList = (list: unknown): list is { parName: string; parValue: string }[] =>
  Array.isArray(list) && list.every((entry) => typeof entry?.parName === 'string');

/** Passes commands to appliances, which respond after a short delay. */
export class Commands {
  readonly received: ReceivedCommand[] = [];
  /** How long an appliance takes to answer. */
  answerMs = 800;
  private readonly simulation: Simulation;

  constructor(simulation: Simulation) {
    this.simulation = simulation;
  }

  /** Resolves when the appliance has accepted the command; rejects with the reason when it refuses. */
  async send(appliance: HomeAppliance, command: Command) {
    const entry = this.note(appliance, 'http', command);
    await wait(this.answerMs);
    const reason = this.reasonAgainst(appliance, command);
    entry.answer = reason ?? 'ACCEPTED';
    if (reason) throw new Refusal(409, { payload: { resultCode: '1', reason } });

    const accepted: CommandHistory = { command, timestampAccepted: new Date().toISOString() };
    appliance.history.unshift(accepted);
    if (appliance.answers === 'silent') return;
    appliance.executed(accepted);
    this.simulation.execute(appliance, command);
  }

  /** Commands that are sent directly over MQTT get no response: they only show in the appliance's status. */
  take(appliance: HomeAppliance, message: { parameters?: unknown }) {
    const entry = this.note(appliance, 'mqtt', message);
    const { parameters: list = [] } = message;
    if (!isParameterList(list)) return void (entry.answer = 'MALFORMED');
    const parameters = Object.fromEntries(list.map(({ parName, parValue }) => [parName, parValue]));
    const command = { commandName: 'setParameters', parameters } as const;
    const reason = this.reasonAgainst(appliance, command);
    entry.answer = reason ?? 'ACCEPTED';
    if (!reason && appliance.answers !== 'silent') this.simulation.execute(appliance, command);
  }

  private note(appliance: HomeAppliance, via: ReceivedCommand['via'], command: unknown) {
    const entry: ReceivedCommand = {
      receivedAt: new Date().toISOString(),
      macAddress: appliance.macAddress,
      via,
      command,
    };
    this.received.push(entry);
    return entry;
  }

  private reasonAgainst(appliance: HomeAppliance, command: Command) {
    if (!appliance.isConnected) return 'NOT_CONNECTED';
    if (appliance.answers === 'refuses') return 'REFUSED';
    return this.simulation.obstacleTo(appliance, command);
  }
}
