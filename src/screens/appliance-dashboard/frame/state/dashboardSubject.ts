/*
 * Works out what a dashboard is about, from two sources. `getDashboardSubject` reads it from the
 * store, and `namedSubject` from a route's parameters without the store. `isAboutAppliance` joins
 * them: the parameters decide if they name something, else the store does.
 */
import type { AppState } from '@/app/core/AppState';
import type { RouteParams } from '@/app/core/Routes';
import { namedAppliance } from '@/app/frame/navigation/model/subject';
import { WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { MenuType } from '../../menus/model/ApplianceMenu';
import { activeAccessory } from '../model/activeAccessory';

/** What a dashboard is about. */
export interface DashboardSubject {
  kind: 'group' | 'appliance' | 'accessory' | 'widget';
  /**
   * An appliance's MAC address, a widget's name, or the ID of a group or accessory, so read it
   * along with `kind`.
   */
  id: string;
  menuType: MenuType;
}

/** Accessories are in the list of appliances too. */
export const isAccessoryGone = (state: AppState, id: string) =>
  appliancesSlice.selectors.isListLoaded(state) &&
  !Object.values(appliancesSlice.selectors.getAppliances(state)).some(
    (known) => known.id === id || known.macAddress === id,
  );

/**
 * The order decides when several are active: group, appliance, accessory, widget. Each call makes
 * a new object, so a selector hook needs a shallow comparison.
 */
export function getDashboardSubject(state: AppState): DashboardSubject | undefined {
  const group = getActiveApplianceGroup(state);
  if (group) return { kind: 'group', id: group.id, menuType: 'AC_GROUP' };
  const appliance = appliancesSlice.selectors.getActiveAppliance(state);
  if (appliance) return { kind: 'appliance', id: appliance.macAddress, menuType: appliance.applianceTypeName };
  const accessory = activeAccessory.of(state);
  // An accessory counts as present until the list is loaded. Once it's gone, the active widget
  // gets its turn.
  if (accessory && !isAccessoryGone(state, accessory.id))
    return { kind: 'accessory', id: accessory.id, menuType: accessory.applianceTypeName };
  const widget = widgetsSlice.selectors.getActiveWidget(state);
  return widget ? { kind: 'widget', id: widget, menuType: widget } : undefined;
}

type Named = { kind: 'group' | 'accessory'; id: string } | { kind: 'widget'; id: WidgetTypeName };

/** The group, accessory or widget that a route's parameters name, themselves or in those for its tab. */
export function namedSubject(params: RouteParams): Named | undefined {
  // The outer parameters are spread last and win: with `activeProbeId` 'a' outside and 'b' in the
  // tab's, the result is 'a'.
  const all: RouteParams = { ...(typeof params.params === 'object' && params.params), ...params };
  const groupId = all.isGroup ? namedAppliance(params) : undefined;
  if (groupId) return { kind: 'group', id: groupId };
  if (typeof all.activeProbeId === 'string') return { kind: 'accessory', id: all.activeProbeId };
  const widget = Object.values(WidgetTypeName).find((name) => name === (all.activeWidgetId ?? all.activeWidget));
  return widget && { kind: 'widget', id: widget };
}

export function isAboutAppliance(state: AppState, params: RouteParams) {
  if (namedSubject(params)) return false;
  // With no subject in the store either, the answer is true.
  return namedAppliance(params) !== undefined || (getDashboardSubject(state)?.kind ?? 'appliance') === 'appliance';
}
