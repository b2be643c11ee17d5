import type { ApplianceMenu } from './ApplianceMenu';
import { sectionsOf } from './commonEntries';
import { applianceTab, discoverTab, moreTab } from './commonTabs';

/** For types without a registered menu, or if that can't be loaded. */
export const GenericApplianceMenu: ApplianceMenu = {
  tabs: (facts) => [applianceTab('icon.common.home'), discoverTab(facts), moreTab(facts)],
  more: (facts) => sectionsOf('Cook', facts),
};
