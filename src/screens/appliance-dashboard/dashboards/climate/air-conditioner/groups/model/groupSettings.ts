/*
 * Derives the settings a group can change from the two lists of editable parameters, and reduces a
 * unit's values to those settings. Both results come from the same lists, so they can't drift
 * apart.
 */
import { AdditionalEditableGroupParameters, MainEditableGroupParameters } from '../../../model/editableGroupParameters';
import { additionalParameters, mainParameters } from '../../model/acParameters';
import type { AcValues } from '../../model/AcValues';

const main = Object.values(MainEditableGroupParameters);
const modes = Object.values(AdditionalEditableGroupParameters);

/** The settings that apply to all members. The air direction is set per unit. */
export const GROUP_SETTINGS = [...main, ...modes];

/**
 * Holds the names of the parameters, not those of the settings, because the values are keyed by
 * parameter.
 */
const shared = new Set<string>([
  ...main.map((name) => mainParameters[name].parameter),
  ...modes.map((name) => additionalParameters[name].parameter),
]);

/**
 * Returns a new object and drops the other entries; without a shared parameter it's empty.
 */
export const sharedValues = (values: AcValues): AcValues =>
  Object.fromEntries(Object.entries(values).filter(([name]) => shared.has(name)));
