import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { AVAILABLE_WIDGET_ID, widgetTargetScreen, WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetFacts } from '@/app/frame/widgets/model/widgetFacts';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { widgetSwitch } from '@/app/frame/widgets/widgetSwitch';
import type { Appliance } from '../model/Appliance';
import { isInTankPass } from '../model/tankPass';
import { appliancesSlice } from '../state/appliancesSlice';
import { DeepLinkApplianceAttribute } from './model/DeepLinkApplianceAttribute';

const { selectors } = appliancesSlice;
const { getAllWidgets } = widgetsSlice.selectors;

/** What a link or a dialog refers to: a type of appliance, or the word "Activate", and a series. */
export interface LinkTarget {
  applianceType?: string;
  series?: string;
}

function isMeant(appliance: Appliance, { applianceType, series }: LinkTarget): boolean {
  if (!series) return appliance.applianceTypeName === applianceType;
  if (series !== DeepLinkApplianceAttribute.vesko) return appliance.series === series;
  return isInTankPass(appliance);
}

/** The first appliance that matches, or else the one whose dashboard is open. */
export const getActiveApplianceFn = (state: AppState, target: LinkTarget): Appliance | undefined =>
  Object.values(selectors.getAppliances(state)).find((appliance) => isMeant(appliance, target)) ??
  selectors.getActiveAppliance(state);

interface WidgetTarget extends LinkTarget {
  mainState: AppState;
  /** Used instead of `mainState`. */
  state?: AppState;
}

/** Activates the pets' widget, or opens it if it's already active. */
export function handleWidgets({ applianceType, series, mainState, state = mainState }: WidgetTarget): Action[] {
  const widgets = getAllWidgets(state);
  if (widgets.length === 0 || applianceType !== 'Activate' || series !== 'PET') return [];
  const widget = widgets.find(({ name }) => name === AVAILABLE_WIDGET_ID.PET);
  if (widget?.currentStatus === 'WIDGET_DISABLED') return widgetSwitch.activate(widget, widgets);
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, { params: { activeWidget: WidgetTypeName.PET } });
  return [];
}

/** Opens a widget by its name in links, such as "food-locator", or the page where it can be activated. */
export function handleWidgetActivation(state: AppState, key: string): void {
  const member = key.replaceAll('-', '_').toUpperCase();
  const widgets = getAllWidgets(state);
  if (!Object.hasOwn(AVAILABLE_WIDGET_ID, member) || widgets.length === 0) return;
  const name = AVAILABLE_WIDGET_ID[member as keyof typeof AVAILABLE_WIDGET_ID];
  const widget = widgets.find((known) => known.name === name);
  if (widget?.visible === false) return NavigationService.navigate(Screen.HubWidgetsOrderEdit);
  if (widget?.currentStatus === 'WIDGET_DISABLED') {
    return NavigationService.navigate(Screen.HubActivateWidget, { widgetSelected: widget });
  }
  const screen = widgetTargetScreen(name, widgetFacts.hasDrinkTimers(state));
  if (screen) NavigationService.navigate(screen, { widgetId: widget });
}
