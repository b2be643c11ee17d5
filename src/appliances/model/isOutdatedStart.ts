import { HOUR_MS } from '@/app/core/durations';
import type { Appliance } from './Appliance';
import { CommandName, isDelayedStart, type CommandPayload } from './CommandPayload';

/** Some air conditioners start by a setting. To what is on already it's only a change. */
const switchesOn = ({ commandName, parameters }: CommandPayload, appliance: Appliance | undefined) =>
  commandName === CommandName.setParameters &&
  parameters?.onOffStatus === '1' &&
  appliance?.lastShadow?.parameters?.onOffStatus?.parNewVal !== '1';

/** A note about a failed start may stand for days. By then nobody expects that it heats or washes at once. */
export const isOutdatedStart = (sent: CommandPayload, appliance: Appliance | undefined) =>
  (sent.commandName === CommandName.startProgram ? !isDelayedStart(sent) : switchesOn(sent, appliance)) &&
  Date.now() - Date.parse(sent.timestamp) >= HOUR_MS;
