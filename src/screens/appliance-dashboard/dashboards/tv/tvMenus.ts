/*
 * Defines the TV's menu: its tabs, and the entries behind the tab for more. The power tab reads
 * its state from the active appliance and leaves the switching to toggleTv, which also tells the
 * user when that isn't possible.
 */
import { Screen } from '@/app/core/Screen';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ApplianceMenu } from '../../menus/model/ApplianceMenu';
import { sectionsOf, walkthroughEntry } from '../../menus/model/commonEntries';
import { applianceTab, moreTab, powerTab } from '../../menus/model/commonTabs';
import { isTvWorking } from './model/TvStatus';
import { toggleTv } from './toggleTv';

const TvMenu: ApplianceMenu<{ isOn: boolean }> = {
  isRaised: true,
  // What is selected here comes back as facts.isOn in the tabs.
  select: (state) => ({ isOn: isTvWorking(appliancesSlice.selectors.getActiveAppliance(state)) }),
  tabs: (facts) => [
    applianceTab('icon.hvac.tv'),
    powerTab({ isOn: facts.isOn, isWaiting: false }, () =>
      facts.dispatch(toggleTv(facts.appliance?.macAddress ?? '', facts.toast)),
    ),
    moreTab(facts),
  ],
  // The walkthrough forms a section of its own, ahead of the common ones, which are requested
  // without maintenance.
  more: (facts) => [[walkthroughEntry(Screen.TVWalkthrough)], ...sectionsOf('Ksda', facts, { maintenance: false })],
};

export const menus = { TV: TvMenu };
