import type { FamilySettings } from '../../settings/model/FamilySettings';
import { temperatureUnit, touchTone } from '../../settings/model/heldSettings';

const cold: FamilySettings = { rows: () => [touchTone, temperatureUnit] };

export const settings = { REF: cold, FRE: cold };
