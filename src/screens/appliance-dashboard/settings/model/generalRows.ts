/*
 * Builds the link rows that don't depend on a type's own settings: the one about the appliance,
 * notifications and firmware. Texts are mostly keys, translated when the row is drawn. A row that
 * doesn't apply is false or is left out by the caller, `useSettingSections`.
 */
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { isContentsOnly, isPairedWithPhone, type Appliance } from '@/appliances/model/Appliance';
import { getApplianceLabel, typeToFullTypeName } from '@/appliances/model/applianceNames';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import type { LinkRow } from './HeldRow';

// oxfmt-ignore
export const appliancesAvailableToReceiveNotifications: readonly ApplianceType[] = [
  'AC', 'AF', 'AP', 'AS', 'BL', 'CH', 'CVC', 'DW', 'FRE', 'HB', 'HO', 'IH', 'KT', 'MB',
  'MW', 'OV', 'REF', 'RVC', 'SP', 'TD', 'TO', 'TV', 'WC', 'WD', 'WH', 'WM', 'AW', 'NC',
];

/** A laundry centre receives them through its washer and its dryer. */
export const canReceiveNotifications = (type: string) =>
  type === 'LC' || type === 'PET' || appliancesAvailableToReceiveNotifications.some((known) => known === type);

/**
 * These types get another description in `applianceRow`; nothing else about their row differs.
 */
const smallKitchenTypes = new Set(['AF', 'MAF', 'BL', 'CH', 'CM', 'HB', 'KT', 'MB', 'TO']);

const aboutIt = {
  kind: 'link',
  title: 'DASHBOARD_MENU_MORE_COMMON.SETTINGS.APPLIANCE_TITLE',
  description: 'DASHBOARD_MENU_MORE_COMMON.SETTINGS.APPLIANCE_SUBTITLE',
  inDemo: 'toast',
} as const;

export function applianceRow(appliance: Appliance): LinkRow {
  const { applianceTypeName, seriesVersion } = appliance;
  // An appliance paired with the phone has its own page, which gets no parameters.
  if (isPairedWithPhone(appliance)) return { ...aboutIt, route: 'ProbeInfo' };
  // Order matters here: the special description must follow `aboutIt` to replace the common one.
  // For a type outside the set, false is spread, which adds nothing. The label for accessibility
  // is already translated, unlike `title`, and falls back to the title's text if the type has no
  // full name.
  return {
    ...aboutIt,
    ...(smallKitchenTypes.has(applianceTypeName) && {
      description: 'DASHBOARD_MENU_MORE_COMMON.SETTINGS.APPLIANCE_SUBTITLE_KSDA',
    }),
    accessibilityLabel: typeToFullTypeName(applianceTypeName, { seriesVersion }) || translate(aboutIt.title),
    route: Screen.ApplianceInfo,
    params: { seriesVersion, applianceName: getApplianceLabel(appliance) },
  };
}

export const notificationsRow: LinkRow = {
  kind: 'link',
  title: 'NOTIFICATIONS.TITLE',
  description: 'APPLIANCE_SETTINGS.NOTIFICATIONS_DESCRIPTION',
  route: 'ApplianceNotificationSettings',
};

/**
 * Gives false for an appliance that is contents-only or paired with the phone. Otherwise an
 * available update changes three things together: the description, the badge and the page that the
 * row leads to.
 */
export const firmwareRow = (appliance: Appliance, isOtaAvailable: boolean): LinkRow | false =>
  !isContentsOnly(appliance) &&
  !isPairedWithPhone(appliance) && {
    kind: 'link',
    title: 'APPLIANCE_SETTINGS.FIRMWARE',
    description: isOtaAvailable ? 'APPLIANCE_SETTINGS.FIRMWARE_READY' : 'APPLIANCE_SETTINGS.FIRMWARE_CHECK',
    badge: isOtaAvailable ? 'GLOBALS.GENERAL.NEW' : undefined,
    route: isOtaAvailable ? Screen.OtaUpdateNow : Screen.NewOtaCampaignCheck,
    inDemo: 'toast',
  };
