/*
 * Looks up what the open appliance's type adds to the settings, and gathers the facts that its
 * `rows` function is called with. The type's own `select` runs against the store, and its result
 * is merged into those facts.
 */
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { DashboardSubject } from '../../frame/state/dashboardSubject';
import { settingsOfFamilies } from '../model/settingsOfFamilies';

/** What a type adds to the settings, and the facts to call it with. */
export function useFamilySettings({ id, menuType }: Pick<DashboardSubject, 'id' | 'menuType'>) {
  const dispatch = useAppDispatch();
  const appliance = useApplianceRecord();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const family = useLazyEntry(settingsOfFamilies, menuType);
  // `select` may build a new object on every run, and the shallow comparison keeps equal contents
  // from causing another render.
  const own = useAppSelector((state) => family.value?.select?.(state, id), shallowEqual);
  // `own` is spread last, so a selected value replaces a fact of the same name; undefined adds
  // nothing.
  return { family, facts: { id, appliance, isDemoMode, dispatch, ...own } };
}
