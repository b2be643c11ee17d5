import type { RouteName } from '@/app/core/Routes';
import type { ApplianceMenu, MenuFacts } from './ApplianceMenu';
import { customFeatureNotAvaible } from './customFeatureNotAvaible';
import type { MenuDrawerItem } from './MenuDrawerItem';

/** Pages about reported data, which appliances without connectivity don't have. */
const itemsToDisableForOnlyContent: readonly RouteName[] = [
  'ApplianceErrorList',
  'ApplianceMultiError',
  'SmartCheckUp',
];

/** The entries under More that this appliance has, in the sections that have any. */
export function shownSections(menu: ApplianceMenu, facts: MenuFacts) {
  const disableForOnlyContent = facts.reach === 'CONTENTS_ONLY';
  const isShown = (item: MenuDrawerItem) =>
    !customFeatureNotAvaible({ item, itemsToDisable: [], disableForOnlyContent, itemsToDisableForOnlyContent });
  return menu
    .more(facts)
    .map((section) => section.flatMap((item) => (item && isShown(item) ? [item] : [])))
    .filter((section) => section.length > 0);
}
