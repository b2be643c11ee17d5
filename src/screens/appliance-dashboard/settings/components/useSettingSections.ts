/*
 * Puts together the rows of the settings screen in three sections, the middle one from the type's
 * own settings. Candidates may be false or undefined; they are filtered out at the end, together
 * with rows that the appliance doesn't support.
 */
import { useAppSelector } from '@/app/core/hooks';
import { getSettingsSetParameters } from '@/appliances/state/activeAppliance';
import { useIsOtaAvailable } from '@/screens/enrollment/useIsOtaAvailable';
import type { DashboardSubject } from '../../frame/state/dashboardSubject';
import { applianceRow, canReceiveNotifications, firmwareRow, notificationsRow } from '../model/generalRows';
import { isSettable } from '../model/heldSettings';
import type { HeldRow } from '../model/HeldRow';
import { useFamilySettings } from './useFamilySettings';

/** The sections of the settings screen: information, settings specific to the type, and services. */
export function useSettingSections(subject: DashboardSubject) {
  const { menuType } = subject;
  const { family, facts } = useFamilySettings(subject);
  const { appliance } = facts;
  const definitions = useAppSelector((state) => getSettingsSetParameters(state)?.parameters);
  const { isOtaAvailable } = useIsOtaAvailable();

  // Links and the app's own switches need no dictionary. Other rows do: `silentMode` is dropped if
  // its definition is missing or its typology is 'fixed'.
  function isOffered(row: HeldRow | false | undefined): row is HeldRow {
    if (!row) return false;
    return row.kind === 'link' || row.kind === 'appSwitch' || isSettable(definitions?.[row.name]);
  }

  const sections: (readonly (HeldRow | false | undefined)[])[] = [
    [appliance && applianceRow(appliance)],
    family.value?.rows?.(facts) ?? [],
    [
      canReceiveNotifications(menuType) && !family.value?.hasOwnNotificationsRow && notificationsRow,
      appliance && firmwareRow(appliance, isOtaAvailable),
    ],
  ];
  // Rows are filtered before sections are counted, so a section of nothing but refused rows
  // disappears: without an appliance, [undefined] becomes [] and is left out.
  return { family, sections: sections.map((rows) => rows.filter(isOffered)).filter((rows) => rows.length > 0) };
}
