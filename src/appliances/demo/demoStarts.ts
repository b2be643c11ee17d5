import { perSession } from '@/app/core/untilSessionEnds';
import type { CommandHistory } from '../model/ApplianceSnapshot';
import { CommandName, type CommandPayload } from '../model/CommandPayload';

const started = perSession(() => new Map<string, readonly CommandHistory[]>());
const at = (macAddress: string) => started().get(macAddress) ?? [];

/** The programs that the person has started in this session of the demo, the newest first. */
export const demoStarts = {
  at,
  add(macAddress: string, command: CommandPayload) {
    if (command.commandName !== CommandName.startProgram) return;
    const timestamp = new Date().toISOString();
    const start = { command: { ...command, timestamp }, timestampAccepted: timestamp, timestampExecuted: timestamp };
    started().set(macAddress, [start, ...at(macAddress)]);
  },
};
