import type { RouteName } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import type { ActionWheelItem } from './ActionWheelItem';
import { isMenuEnum } from './MenuEnum';
import type { TabNavigatorItem } from './TabNavigatorItem';

/** The route whose screen a tab shows; undefined for a tab that only runs an action. */
export function routeOfTab({ name, screen }: TabNavigatorItem): RouteName | undefined {
  if (screen !== undefined) return screen ?? undefined;
  return isMenuEnum(name) ? undefined : name;
}

interface Offer {
  /** Its first tab has something to show. */
  hasBody: boolean;
  /** The appliance's brand, series and series version. */
  traits: readonly (string | undefined)[];
}

const isMeantFor = ({ availableFor = [] }: ActionWheelItem, traits: Offer['traits']) =>
  availableFor.length === 0 || availableFor.some((trait) => traits.includes(trait));

/** The tabs that this appliance has, each with the entries of its wheel that are meant for it. */
export const shownTabs = (tabs: readonly TabNavigatorItem[], { hasBody, traits }: Offer): TabNavigatorItem[] =>
  tabs.flatMap((tab) => {
    if (tab.name === Screen.ApplianceDashboard && !hasBody) return [];
    if (!tab.menuElements) return [tab];
    const menuElements = tab.menuElements.filter((item) => isMeantFor(item, traits));
    return menuElements.length > 0 ? [{ ...tab, menuElements }] : [];
  });
