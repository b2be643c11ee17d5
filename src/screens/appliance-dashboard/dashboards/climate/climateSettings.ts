import type { FamilySettings } from '../../settings/model/FamilySettings';
import { light, touchTone } from '../../settings/model/heldSettings';

const ofRoom: FamilySettings = { rows: () => [touchTone, { ...light, title: 'CLIMATE_SETTINGS.DISPLAY_LIGHT' }] };

export const settings = { AC: ofRoom, AP: ofRoom, AS: ofRoom };
