import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getSettingsSetParameters } from '@/appliances/state/activeAppliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { useIsOtaAvailable } from '@/screens/enrollment/useIsOtaAvailable';
import type { DashboardSubject } from '../../frame/state/dashboardSubject';
import { applianceRow, canReceiveNotifications, firmwareRow, notificationsRow } from '../model/generalRows';
import { isSettable } from '../model/heldSettings';
import type { HeldRow } from '../model/HeldRow';
import { settingsOfFamilies } from '../model/settingsOfFamilies';

/** The sections of the settings screen: information, settings specific to the type, and services. */
export function useSettingSections({ id, menuType }: DashboardSubject) {
  const dispatch = useAppDispatch();
  const appliance = useApplianceRecord();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const definitions = useAppSelector((state) => getSettingsSetParameters(state)?.parameters);
  const { isOtaAvailable } = useIsOtaAvailable();
  const family = useLazyEntry(settingsOfFamilies, menuType);
  const own = useAppSelector((state) => family.value?.select?.(state, id), shallowEqual);

  function isOffered(row: HeldRow | false | undefined): row is HeldRow {
    if (!row) return false;
    return row.kind === 'link' || row.kind === 'appSwitch' || isSettable(definitions?.[row.name]);
  }

  const sections: (readonly (HeldRow | false | undefined)[])[] = [
    [appliance && applianceRow(appliance)],
    family.value?.rows?.({ id, appliance, isDemoMode, dispatch, ...own }) ?? [],
    [
      canReceiveNotifications(menuType) && !family.value?.hasOwnNotificationsRow && notificationsRow,
      appliance && firmwareRow(appliance, isOtaAvailable),
    ],
  ];
  return { family, sections: sections.map((rows) => rows.filter(isOffered)).filter((rows) => rows.length > 0) };
}
