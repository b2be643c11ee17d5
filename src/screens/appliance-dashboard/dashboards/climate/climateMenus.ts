import type { AppState } from '@/app/core/AppState';
import { Screen } from '@/app/core/Screen';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { utilsSlice } from '@/services/state/utilsSlice';
import { MenuEnum } from '../../frame/model/MenuEnum';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import { commonEntries, entry, sectionsOf, statisticsEntry, walkthroughEntry } from '../../menus/model/commonEntries';
import {
  applianceTab,
  discoverTab,
  moreTab,
  powerTab,
  programsTab,
  tab,
  whileInReach,
  type PowerState,
} from '../../menus/model/commonTabs';
import { offInDemo } from '../../menus/offInDemo';
import type { MenuDrawerItem } from '../../menus/model/MenuDrawerItem';
import { getPowerState, togglePower } from '../../menus/power';
import { dashboardBodies } from '../../model/dashboardBodies';
import { getAirConditionerPower, startAirConditioner, stopAirConditioner } from './airConditionerPower';
import { getGroupPower, toggleGroup } from './groupPower';
import { airPurifierSlice } from './state/airPurifierSlice';
import { airScannerSlice } from './state/airScannerSlice';

const groups = entry(Screen.AirConditionerHub, 'icon.hvac.air-conditioner-double', 'APPLIANCE_DASHBOARD.GROUPS');

const AirConditionerMenu: ApplianceMenu<PowerState> = {
  isRaised: true,
  select: (state) => getAirConditionerPower(state, appliancesSlice.selectors.getActiveApplianceId(state) ?? ''),
  tabs(facts) {
    const toggle = facts.isOn ? stopAirConditioner : startAirConditioner;
    return [
      applianceTab('IconApplianceAc'),
      programsTab(Screen.AirConditionerPrograms),
      powerTab(facts, () => facts.appliance && facts.dispatch(toggle(facts.appliance.macAddress)), whileInReach(facts)),
      discoverTab(facts),
      moreTab(facts),
    ];
  },
  more: (facts) => [
    [
      groups,
      entry(Screen.HolidayMode, 'icon.cross.sun', 'CLIMATE_MENU.HOLIDAY'),
      entry(Screen.MaintenanceAC, 'icon.wash.ion-fresh-air', 'CLIMATE_MENU.SELF_CLEAN'),
    ],
    ...sectionsOf('Hvac', facts, { refstatistics: statisticsEntry('StatisticsAc') }),
  ],
};

const AirConditionerGroupMenu: ApplianceMenu<PowerState & { id?: string }> = {
  isRaised: true,
  select: (state) => ({ ...getGroupPower(state), id: getActiveApplianceGroup(state)?.id }),
  tabs: (facts) => [
    applianceTab('icon.hvac.air-conditioner-double'),
    programsTab(Screen.AirConditionerPrograms, { params: { isGroup: true } }),
    powerTab(facts, () => {
      if (!facts.dispatch(toggleGroup()))
        facts.toast(NotificationIds.GENERAL.FEATURE_NOT_AVAILABLE, 'CLIMATE_MENU.GROUP_NOT_READY');
    }),
    tab(Screen.GroupPage, 'IconApplianceAc', 'CLIMATE_MENU.GROUP', { params: { id: facts.id } }),
    moreTab(facts, { name: Screen.More, screen: null }),
  ],
  more: ({ id }) => [
    [
      entry(Screen.AirConditionerGroupCreation, 'icon.common.edit', 'APPLIANCE_DASHBOARD.EDIT_GROUP', {
        params: { id, isGroupDetail: true, isFromDashboard: true },
      }),
      groups,
    ],
  ],
};

const getAllergyFacts = (state: AppState) => ({
  hasConsent: !!airPurifierSlice.selectors.getAgreement(state)?.Special_consent_1__pc,
  userInUnsupportedCountry: utilsSlice.selectors.getUserInGermanyChinaUsa(state),
});
type AllergyFacts = ReturnType<typeof getAllergyFacts>;

function allergyEntry({ hasConsent, dispatch }: MenuFacts & AllergyFacts, rest?: Partial<MenuDrawerItem>) {
  const ask = () => dispatch(airPurifierSlice.actions.setPrivacyAgree({ firstTime: true, confirmed: false }));
  return entry('AllergicOptions', 'icon.cross.eco', 'CLIMATE_MENU.ALLERGIES', {
    prompt: hasConsent ? undefined : ask,
    ...rest,
  });
}

const AirPurifierMenu: ApplianceMenu<PowerState & AllergyFacts> = {
  select: (state) => ({ ...getPowerState(state), ...getAllergyFacts(state) }),
  tabs: (facts) => [
    applianceTab('icon.cook.air-purifier'),
    tab(Screen.AQIParameters, 'IconWind', 'CLIMATE_MENU.AIR_QUALITY'),
    powerTab(facts, () => facts.dispatch(togglePower(AnalyticsScreen.APPLIANCE_SETTINGS)), whileInReach(facts)),
    discoverTab(facts, { label: 'AP.FOOTER_MENU.DISCOVER' }),
    moreTab(facts, { label: 'AP.FOOTER_MENU.MORE' }),
  ],
  more(facts) {
    const refuse = () =>
      facts.toast(NotificationIds.WASH_ID.ALLERGY_PROFILE_UNAVAILABLE, 'Function is temporary unavailable');
    return [
      [
        allergyEntry(facts, {
          unavailable: facts.userInUnsupportedCountry ? refuse : undefined,
          params: { originScreen: AnalyticsScreen.AP_MENU_MORE_ALLERGY },
        }),
        entry(Screen.QBreviaReminder, 'icon.cross.schedule', 'CLIMATE_MENU.REMINDERS'),
        entry(Screen.COAlert, 'Alert', 'CLIMATE_MENU.CO_ALERT'),
      ],
      ...sectionsOf('Hvac', facts),
    ];
  },
  itemsToDisableForDemoMode: ['AllergicOptions', Screen.Notifications],
};

export function getAsTabNavigatorData(facts: MenuFacts) {
  const reset = tab(MenuEnum.ACTION_BUTTON, 'IconsReset', 'GLOBALS.GENERAL.RESET', {
    isActionButton: true,
    onPress: () => facts.dispatch(airScannerSlice.actions.setModalResetDust(true)),
    ...whileInReach(facts),
  });
  return [
    applianceTab('IconApplianceAS'),
    tab(Screen.AirTracking, 'IconCommonPrograms', 'AP.FOOTER_MENU.TRACKING'),
    // The question that it asks is part of the scanner's own dashboard.
    ...(dashboardBodies.has('AS') ? [reset] : []),
    discoverTab(facts, {
      label: 'AP.FOOTER_MENU.DISCOVER',
      ...offInDemo(facts),
    }),
    moreTab(facts),
  ];
}

const AirScannerMenu: ApplianceMenu<AllergyFacts> = {
  select: getAllergyFacts,
  tabs: getAsTabNavigatorData,
  more: (facts) => [
    [allergyEntry(facts), walkthroughEntry('ASWalkthrough')],
    ...sectionsOf('Hvac', facts, { shopping: { ...commonEntries(facts).shopping, keepsDrawerOpen: true } }),
  ],
  itemsToDisableForDemoMode: ['AllergicOptions', Screen.Notifications],
};

export const menus = {
  AC: AirConditionerMenu,
  AC_GROUP: AirConditionerGroupMenu,
  AP: AirPurifierMenu,
  AS: AirScannerMenu,
};
