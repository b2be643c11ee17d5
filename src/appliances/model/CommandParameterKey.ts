import { members } from './phases/members';

/** The parameters that a program's detail screen treats each in its own way, by the names that appliances read. */
export const CommandParameterKey = members('detergentPercent', 'softenerPercent');
export type CommandParameterKey = keyof typeof CommandParameterKey;
