import type { MenuIcon } from '../../frame/model/MenuIcon';
import type { ApplianceMenu } from './ApplianceMenu';
import { sectionsOf } from './commonEntries';
import { applianceTab, discoverTab, moreTab } from './commonTabs';

/** The minimal menu of an appliance. */
export const plainMenu = (icon: MenuIcon): ApplianceMenu => ({
  tabs: (facts) => [applianceTab(icon), discoverTab(facts), moreTab(facts)],
  more: (facts) => sectionsOf('Cook', facts),
});

/** For types without a registered menu, or if that can't be loaded. */
export const GenericApplianceMenu = plainMenu('icon.common.home');
