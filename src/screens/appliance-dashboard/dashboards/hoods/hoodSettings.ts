/*
 * Gives the `HO` family the light as its only settings row.
 */
import type { FamilySettings } from '../../settings/model/FamilySettings';
import { light } from '../../settings/model/heldSettings';

const HO: FamilySettings = { rows: () => [light] };

export const settings = { HO };
