/*
 * Turns a catalogue model into the appliance and commands that the engine works on, for tests.
 * Each status value is wrapped as the latest reported one, and all of them share a single time
 * stamp.
 */
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import type { Model } from '@/appliances/catalogue/Model';
import { commandsRecord } from '@/appliances/model/commandsRecord';
import type { Machine } from '../model/draft/ProgramDraft';

/** An appliance of the model in the store's format. */
export function machineOf(model: Model, macAddress = 'aa-00'): Machine {
  const lastUpdate = new Date().toISOString();
  const parameters = Object.fromEntries(
    Object.entries(model.status).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate }]),
  );
  return {
    appliance: { ...model.record, macAddress, lastShadow: { parameters } },
    commands: commandsRecord(commandsOf(model)),
  };
}
