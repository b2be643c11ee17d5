/*
 * Decides which screen follows a choice in the appliance selector, and updates the store and the
 * navigation parameters on the way. One of the returned functions serves a row that stands for
 * several appliances, the other a single appliance or the pets. Both take other paths in demo
 * mode.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useNavigateToApplianceDashboard } from '../hooks/useNavigateToApplianceDashboard';
import { WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { isAC_GROUP, isSP } from '../model/ApplianceType';
import { appliancesSlice } from '../state/appliancesSlice';
import { demoSlice } from '../state/demoSlice';
import { articlesSubjectChosen, probeChosen } from '../state/selectorActions';
import type { SelectorGroup } from './model/selectorItem';

const { selectors } = appliancesSlice;
const dashboard = Screen.ApplianceDashboard;

interface Choice {
  id: string;
  /** Undefined for the pets. */
  macAddress?: string;
  /** The articles on the page should change to the new appliance. */
  articlesFollow: boolean;
}

/** Handles a selection in the appliance selector. */
export function useApplianceSelection() {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const appliances = useAppSelector(selectors.getAppliances);
  const active = useAppSelector(selectors.getActiveAppliance);
  const { navigateToApplianceDashboard } = useNavigateToApplianceDashboard();

  const openGroup = ({ applianceTypeName: type, applianceGroupNumber, appliancesId }: SelectorGroup) => {
    const [first = ''] = appliancesId;
    // The first probe is chosen in the store before either of the screens that can follow for
    // probes is opened.
    if (isSP(type)) dispatch(probeChosen(first));
    if (isAC_GROUP(type)) {
      NavigationService.navigate(Screen.AirConditionerHub);
    } else if (applianceGroupNumber === 1 && !isSP(type)) {
      const params = { activeApplianceId: first, isAccessory: false };
      NavigationService.setParams(params);
      NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: dashboard, params });
    } else if (isDemoMode && isSP(type)) {
      const accessory = { activeProbeId: first, isAccessory: true, accessoryType: type };
      NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: dashboard, ...accessory });
    } else NavigationService.navigate(Screen.ApplianceModels, { applianceGroupType: type });
  };

  const select = ({ id, macAddress, articlesFollow }: Choice) => {
    // In demo mode the id of a row is its type name, as toSelectorItem sets it, so the MAC address
    // has to identify the appliance. This returns before the articles and the active widget are
    // touched.
    if (isDemoMode && macAddress) return navigateToApplianceDashboard(macAddress);
    const { applianceTypeName: type } = appliances[id] ?? {};
    // An id without a known appliance has no type, and doesn't count as another type.
    if (articlesFollow) dispatch(articlesSubjectChosen({ isOtherType: !!type && type !== active?.applianceTypeName }));
    const others = { isGroup: false, isAccessory: false };
    // The pets arrive here in demo mode too, because the check above needs a MAC address.
    if (!macAddress) {
      const pets = { ...others, activeWidgetId: WidgetTypeName.PET };
      return NavigationService.navigate(Screen.ApplianceDashboardWithTab, pets);
    }
    dispatch(widgetsSlice.actions.setActiveWidget(null));
    NavigationService.setParams({ activeApplianceId: id });
    const isProbe = Object.values(appliances).some((known) => isSP(known.applianceTypeName) && known.id === id);
    // A probe "p" is passed on as activeProbeId "p" and as an accessory; another appliance "p" as
    // activeApplianceId, with both flags off.
    const params = isProbe ? { activeProbeId: id, isAccessory: true } : { activeApplianceId: id, ...others };
    navigateToApplianceDashboard(id, params);
  };

  return { openGroup, select };
}
