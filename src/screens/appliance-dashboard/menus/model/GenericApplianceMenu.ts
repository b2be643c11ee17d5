import type { MenuIcon } from '../../frame/model/MenuIcon';
import type { ApplianceMenu } from './ApplianceMenu';
import { sectionsOf } from './commonEntries';
import { applianceTab, discoverTab, moreTab } from './commonTabs';

/** The least that an appliance has. */
export const plainMenu = (icon: MenuIcon): ApplianceMenu => ({
  tabs: (facts) => [applianceTab(icon), discoverTab(facts), moreTab(facts)],
  more: (facts) => sectionsOf('Cook', facts),
});

/** For types whose family brings no menu, and where that can't be loaded. */
export const GenericApplianceMenu = plainMenu('icon.common.home');
