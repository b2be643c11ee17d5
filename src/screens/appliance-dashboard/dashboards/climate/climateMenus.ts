/*
 * Defines the tab bar and the "more" drawer for air conditioners, their groups, air purifiers and
 * air scanners. In each menu, select picks facts from the app state. The functions tabs and more
 * receive these together with the common menu facts and turn them into entries, whose presses
 * navigate, dispatch an action or show a toast. Entries that don't apply are left as false in
 * their section.
 */
import type { AppState } from '@/app/core/AppState';
import { Screen } from '@/app/core/Screen';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { getActiveApplianceGroup } from '@/appliances/groups/state/activeGroup';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { utilsSlice } from '@/services/state/utilsSlice';
import { MenuEnum } from '../../frame/model/MenuEnum';
import type { ApplianceMenu, MenuFacts } from '../../menus/model/ApplianceMenu';
import {
  commonEntries,
  entry,
  sectionsOf,
  smartCheckUpEntry,
  statisticsEntry,
  walkthroughEntry,
} from '../../menus/model/commonEntries';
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
import { toggleAirConditioner } from './air-conditioner/airConditionerPower';
import { getGroupPower, toggleGroup } from './air-conditioner/groups/groupPower';
import { HUB_TABS } from './air-conditioner/groups/model/AirConditionerGroupsTab';
import { getConnectedMembers } from './air-conditioner/groups/state/groupFacts';
import { SelfCleanProgramEnum } from './air-conditioner/model/acProgramNames';
import { getAirConditionerPower } from './air-conditioner/state/unitFacts';
import { airPurifierSlice } from './air-purifier/state/airPurifierSlice';
import { airScannerSlice } from './air-scanner/state/airScannerSlice';

/**
 * Used by the menus of both the single unit and the group. The tab is looked up by its place in
 * HUB_TABS, so the link still fits if that list is reordered.
 */
const groups = entry(Screen.AirConditionerHub, 'icon.hvac.air-conditioner-double', 'APPLIANCE_DASHBOARD.GROUPS', {
  params: { tabView: HUB_TABS.indexOf('GROUPS') },
});

/** Units for shops and offices can't clean themselves. */
function canSelfClean(state: AppState) {
  // While the programs aren't known the answer is yes, so the entry is offered until the list
  // proves otherwise. After that, a single self-cleaning program is enough.
  const programs = getStartProgram(state);
  return !programs || Object.values(SelfCleanProgramEnum).some((name) => programs[name]);
}

const AirConditionerMenu: ApplianceMenu<PowerState & { canSelfClean: boolean }> = {
  isRaised: true,
  select: (state) => ({
    ...getAirConditionerPower(state, appliancesSlice.selectors.getActiveApplianceId(state) ?? ''),
    canSelfClean: canSelfClean(state),
  }),
  tabs(facts) {
    // Without an appliance a press does nothing. isOn comes from select, so the toggle is told the
    // same state that the tabs were built from.
    const toggle = () =>
      facts.appliance && facts.dispatch(toggleAirConditioner(facts.appliance.macAddress, facts.isOn, facts.notify));
    return [
      applianceTab('IconApplianceAc'),
      programsTab(Screen.AirConditionerPrograms),
      powerTab(facts, toggle, whileInReach(facts)),
      discoverTab(facts),
      moreTab(facts),
    ];
  },
  // Two entries depend on the unit: self-cleaning needs a matching program, and the check-up needs
  // an installation type on the appliance.
  more: (facts) => [
    [
      groups,
      entry(Screen.HolidayMode, 'icon.cross.sun', 'CLIMATE_MENU.HOLIDAY'),
      facts.canSelfClean && entry(Screen.MaintenanceAC, 'icon.wash.ion-fresh-air', 'CLIMATE_MENU.SELF_CLEAN'),
    ],
    ...sectionsOf('Hvac', facts, {
      refstatistics: statisticsEntry('StatisticsAc'),
      smartCheckUp: !!facts.appliance?.applianceInstallationType && smartCheckUpEntry,
    }),
  ],
};

/**
 * groupId is missing when no group is active, which removes the edit entry. hasConnectedMember is
 * checked before the power button tries to switch anything.
 */
interface GroupFacts {
  groupId?: string;
  hasConnectedMember: boolean;
}

const AirConditionerGroupMenu: ApplianceMenu<PowerState & GroupFacts> = {
  isRaised: true,
  select: (state) => ({
    ...getGroupPower(state),
    groupId: getActiveApplianceGroup(state)?.id,
    hasConnectedMember: getConnectedMembers(state).length > 0,
  }),
  tabs: (facts) => [
    applianceTab('icon.hvac.air-conditioner-double'),
    programsTab(Screen.AirConditionerPrograms, { params: { isGroup: true } }),
    powerTab(facts, () => {
      // A press shows at most one of the two refusals. If no member is connected, toggleGroup
      // isn't dispatched at all; otherwise a falsy result from it brings up the text that the
      // group isn't ready.
      const refuse = (text: string) => facts.toast(NotificationIds.GENERAL.FEATURE_NOT_AVAILABLE, text);
      if (!facts.hasConnectedMember) refuse('AC.GROUP_DASHBOARD.ALL_OFFLINE');
      else if (!facts.dispatch(toggleGroup())) refuse('CLIMATE_MENU.GROUP_NOT_READY');
    }),
    tab(Screen.GroupPage, 'IconApplianceAc', 'CLIMATE_MENU.GROUP'),
    moreTab(facts, { name: Screen.More, screen: null }),
  ],
  // Editing needs the id for its params, so without an active group the second section has no
  // entry.
  more: ({ groupId }) => [
    [groups],
    [
      !!groupId &&
        entry(Screen.AirConditionerGroupCreation, 'icon.cross.settings', 'APPLIANCE_DASHBOARD.EDIT_GROUP', {
          params: { isGroupDetail: true, groupDetail: { id: groupId } },
        }),
    ],
  ],
  itemsToDisableForDemoMode: [Screen.AirConditionerGroupCreation],
};

function getAllergyFacts(state: AppState) {
  // Three cases: no agreement gives false, an agreement without the consent gives true, and one
  // with it gives false. Only the second makes the allergy entry ask first.
  const agreement = airPurifierSlice.selectors.getAgreement(state);
  return {
    // Until the account has answered it isn't known: the page waits for that.
    lacksConsent: !!agreement && !agreement.Special_consent_1__pc,
    userInUnsupportedCountry: utilsSlice.selectors.getUserInGermanyChinaUsa(state),
  };
}
/**
 * Derived from the function's result, so that a fact added there is typed in the purifier's and
 * the scanner's menu at once.
 */
type AllergyFacts = ReturnType<typeof getAllergyFacts>;

/**
 * When consent is lacking, the entry gets a prompt that dispatches setPrivacyAgree as a first,
 * unconfirmed question. The fields in rest are spread last, so a caller can add to the entry or
 * replace what is set here.
 */
function allergyEntry({ lacksConsent, dispatch }: MenuFacts & AllergyFacts, rest?: Partial<MenuDrawerItem>) {
  const ask = () => dispatch(airPurifierSlice.actions.setPrivacyAgree({ firstTime: true, confirmed: false }));
  return entry('AllergicOptions', 'icon.cross.eco', 'CLIMATE_MENU.ALLERGIES', {
    prompt: lacksConsent ? ask : undefined,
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
    // Attached to the allergy entry only when userInUnsupportedCountry is true. Otherwise
    // unavailable is undefined and this toast isn't used.
    const refuse = () => facts.toast(NotificationIds.WASH_ID.ALLERGY_PROFILE_UNAVAILABLE, 'CLIMATE_MENU.NOT_AVAILABLE');
    return [
      [
        allergyEntry(facts, {
          unavailable: facts.userInUnsupportedCountry ? refuse : undefined,
          params: { originScreen: AnalyticsScreen.AP_MENU_MORE_ALLERGY },
        }),
        entry(Screen.QBreviaReminder, 'icon.cross.schedule', 'CLIMATE_MENU.REMINDERS'),
        entry(Screen.COAlert, 'Alert', 'CLIMATE_MENU.CO_ALERT'),
      ],
      ...sectionsOf('Hvac', facts, {
        errorLog: entry('ApplianceMultiError', 'icon.cross.danger', 'DASHBOARD_FRAME.ERROR_LOG'),
      }),
    ];
  },
  itemsToDisableForDemoMode: ['AllergicOptions', Screen.Notifications],
};

/**
 * Serves as the tabs function of the scanner's menu. Plain MenuFacts are enough, since this bar
 * has a reset button in place of a power button and so needs no power state.
 */
export function getAsTabNavigatorData(facts: MenuFacts) {
  const reset = tab(MenuEnum.ACTION_BUTTON, 'IconsReset', 'AS.RESET_DUST.RESET', {
    isActionButton: true,
    // Opens the question in ResetDustPopup by setting its flag. The reset itself is dispatched
    // from there, after the person confirms.
    onPress: () => facts.dispatch(airScannerSlice.actions.setModalResetDust(true)),
    ...whileInReach(facts),
  });
  return [
    applianceTab('IconApplianceAS'),
    tab(Screen.AirTracking, 'IconCommonPrograms', 'AP.FOOTER_MENU.TRACKING'),
    reset,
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
  // The shopping entry is a copy of the common one with keepsDrawerOpen added. The copy leaves the
  // shared entry unchanged for the other menus.
  more: (facts) => [
    [allergyEntry(facts), walkthroughEntry('ASWalkthrough')],
    ...sectionsOf('Hvac', facts, { shopping: { ...commonEntries(facts).shopping, keepsDrawerOpen: true } }),
  ],
  itemsToDisableForDemoMode: ['AllergicOptions', Screen.Notifications],
};

/**
 * The key 'AS' is the same code under which register.ts registers the scanner's dashboard and
 * popups.
 */
export const menus = {
  AC: AirConditionerMenu,
  AC_GROUP: AirConditionerGroupMenu,
  AP: AirPurifierMenu,
  AS: AirScannerMenu,
};
