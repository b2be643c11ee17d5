/*
 * Builds the settings rows of three climate families. AP and AS share one fixed list of two rows.
 * AC appends a link row to it and passes the result through withQuestions together with two
 * notification ids.
 */
import { NotificationIds } from '@/notifications/model/NotificationIds';
import type { FamilySettings } from '../../settings/model/FamilySettings';
import { light, touchTone } from '../../settings/model/heldSettings';
import { withQuestions } from '../../settings/withQuestions';

const ofRoom: FamilySettings = { rows: () => [touchTone, { ...light, title: 'CLIMATE_SETTINGS.DISPLAY_LIGHT' }] };

const outdoorUnit = {
  kind: 'link',
  route: 'OutdoorConfigurationList',
  title: 'AC.UNIT_CONFIGURATION.TITLE',
  description: 'AC.UNIT_CONFIGURATION.ROW_DESCRIPTION',
} as const;
/**
 * The shared rows come first and the link last; rows is optional in FamilySettings, hence the
 * fallback to an empty list.
 */
const ofAirConditioner = withQuestions(
  [NotificationIds.COOL_ID.AC_PROGRA_DETAIL_NIGHT_SILET_MODE_IMMERSIVE, NotificationIds.COOL_ID.AC_ECO_MODE_IMMERSIVE],
  { rows: (facts) => [...(ofRoom.rows?.(facts) ?? []), outdoorUnit] },
);

export const settings = { AC: ofAirConditioner, AP: ofRoom, AS: ofRoom };
