import type { FamilySettings } from '../../settings/model/FamilySettings';
import { light, touchTone } from '../../settings/model/heldSettings';

const ofRoom: FamilySettings = { rows: () => [touchTone, { ...light, title: 'CLIMATE_SETTINGS.DISPLAY_LIGHT' }] };

const outdoorUnit = {
  kind: 'link',
  route: 'OutdoorConfigurationList',
  title: 'AC.UNIT_CONFIGURATION.TITLE',
  description: 'AC.UNIT_CONFIGURATION.ROW_DESCRIPTION',
} as const;
const ofAirConditioner: FamilySettings = { rows: (facts) => [...(ofRoom.rows?.(facts) ?? []), outdoorUnit] };

export const settings = { AC: ofAirConditioner, AP: ofRoom, AS: ofRoom };
