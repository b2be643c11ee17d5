import { AdditionalEditableGroupParameters, MainEditableGroupParameters } from '../../../model/editableGroupParameters';
import { additionalParameters, mainParameters } from '../../model/acParameters';
import type { AcValues } from '../../model/AcValues';

const main = Object.values(MainEditableGroupParameters);
const modes = Object.values(AdditionalEditableGroupParameters);

/** What is set for all members at once. Where the air goes is each unit's own affair. */
export const GROUP_SETTINGS = [...main, ...modes];

const shared = new Set<string>([
  ...main.map((name) => mainParameters[name].parameter),
  ...modes.map((name) => additionalParameters[name].parameter),
]);

export const sharedValues = (values: AcValues): AcValues =>
  Object.fromEntries(Object.entries(values).filter(([name]) => shared.has(name)));
