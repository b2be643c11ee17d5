import type { RouteName } from '@/app/core/Routes';
import type { ActionWheelItem } from './ActionWheelItem';
import { isMenuEnum } from './MenuEnum';
import type { TabNavigatorItem } from './TabNavigatorItem';

/** The route whose screen a tab shows; none for a tab that acts in place. */
export function routeOfTab({ name, screen }: TabNavigatorItem): RouteName | undefined {
  if (screen !== undefined) return screen ?? undefined;
  return isMenuEnum(name) ? undefined : name;
}

export interface Offer {
  hasRoute: (name: RouteName) => boolean;
  /** The appliance's brand, series and series version. */
  traits: readonly (string | undefined)[];
}

export const shownWheelItems = (items: readonly ActionWheelItem[], { hasRoute, traits }: Offer) =>
  items.filter(
    ({ navigation, availableFor = [] }) =>
      hasRoute(navigation) && (availableFor.length === 0 || availableFor.some((trait) => traits.includes(trait))),
  );

/** The tabs that lead somewhere, each with the entries of its wheel that do. */
export const shownTabs = (tabs: readonly TabNavigatorItem[], offer: Offer): TabNavigatorItem[] =>
  tabs.flatMap((tab) => {
    const needed = tab.path ?? routeOfTab(tab) ?? tab.name;
    if (!isMenuEnum(needed) && !offer.hasRoute(needed)) return [];
    if (!tab.menuElements) return [tab];
    const menuElements = shownWheelItems(tab.menuElements, offer);
    return menuElements.length > 0 ? [{ ...tab, menuElements }] : [];
  });
