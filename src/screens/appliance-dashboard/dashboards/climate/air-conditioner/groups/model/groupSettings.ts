import { members } from '@/appliances/model/phases/members';
import { additionalParameters, mainParameters } from '../../model/acParameters';
import type { AcValues } from '../../model/AcValues';

/** The settings that can be changed for all members of a group at once. */
const MainEditableGroupParameters = members('TEMPERATURE', 'FAN_SPEED', 'PRECISE_DEHUMIDIFICATION');
const AdditionalEditableGroupParameters = members('SILENT_MODE', 'RAPID_MODE');

const main = Object.values(MainEditableGroupParameters);
const modes = Object.values(AdditionalEditableGroupParameters);

/** The settings that apply to all members. The air direction is set per unit. */
export const GROUP_SETTINGS = [...main, ...modes];

const shared = new Set<string>([
  ...main.map((name) => mainParameters[name].parameter),
  ...modes.map((name) => additionalParameters[name].parameter),
]);

export const sharedValues = (values: AcValues): AcValues =>
  Object.fromEntries(Object.entries(values).filter(([name]) => shared.has(name)));
