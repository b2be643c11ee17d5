/*
 * Builds the entries under More and arranges them in sections. sectionsOf makes the common entries
 * from the facts, lays a family's own over them and picks from the result by key. The tables in
 * moreTables decide which keys a kind has and in what order, so an entry whose key isn't in the
 * table doesn't show.
 */
import type { RouteName } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { isCVC, isOV } from '@/appliances/model/ApplianceType';
import type { MenuIcon } from '../../frame/model/MenuIcon';
import type { MenuFacts } from './ApplianceMenu';
import type { MenuDrawerItem, MenuSection } from './MenuDrawerItem';
import { moreTables, type MoreEntryKey } from './moreEntryKeys';
import { generateShopLink } from './shopLinks';

type Rest = Partial<MenuDrawerItem>;

/**
 * rest comes last, so it can also replace the path, icon or title.
 */
export const entry = (path: RouteName, icon: MenuIcon, title: string, rest?: Rest): MenuDrawerItem => ({
  path,
  icon,
  title,
  ...rest,
});

/**
 * Unread messages give a dot for any type, but the number is only passed for a CVC. With 3 unread,
 * a CVC gets the dot and the count 3, another type just the dot.
 */
export const notificationMenuItem = (unread: number, type: string | undefined) =>
  entry(Screen.Notifications, 'IconNotifications', 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE.NOTIFICATIONS', {
    params: isOV(type) ? { isOven: true } : undefined,
    withDot: unread > 0,
    badgeCounterValue: isCVC(type) ? unread : undefined,
  });

/**
 * The tracked name is a default that rest can replace.
 */
export const statisticsEntry = (path: RouteName, rest?: Rest) =>
  entry(path, 'IconCommonStatistics', 'GLOBALS.DASHBOARD_MENU_DRAWER.ANALYTICS', {
    ctaType: MixpanelCtaTypes.ACCESS_STATISTICS,
    ...rest,
  });

export const walkthroughEntry = (path: RouteName) => entry(path, 'icon.cross.info', 'DASHBOARD_FRAME.WALKTHROUGH');

export const smartCheckUpEntry = entry('SmartCheckUp', 'icon.cross.check', 'DASHBOARD_FRAME.SMART_CHECK_UP');

/** The common entries under "More". `moreEntryKeys` lists which of them a kind of appliance has. */
export function commonEntries(facts: MenuFacts) {
  // The defaults cover facts without an appliance, as for a group: the shop link still gets
  // strings.
  const { code = '', applianceTypeName: type = '' } = facts.appliance ?? {};
  return {
    shopping: entry(Screen.Shopping, 'IconCommonCart', 'DASHBOARD_FRAME.SHOP', {
      address: generateShopLink({ product: code, line: type.toLowerCase(), country: facts.country }),
      ctaType: MixpanelCtaTypes.ACCESS_E_SHOP,
    }),
    tipsHints: entry(Screen.TipsHints, 'IconLightbulb', 'WC.DASHBOARD_MENU.TIPS_AND_HINTS', {
      showBadgeNew: facts.hasNewHints,
      ctaType: MixpanelCtaTypes.ACCESS_TIPS_HINTS,
    }),
    maintenance: entry(Screen.Maintenance, 'IconCommonMaintenanceNew', 'AC.DASHBOARD.MAINTENANCE'),
    settings: entry(Screen.ApplianceSettings, 'icon.cross.settings', 'DASHBOARD_FRAME.SETTINGS', {
      withDot: facts.isOtaAvailable,
    }),
    notifications: notificationMenuItem(facts.unreadNotifications, type),
    support: entry(Screen.Support, 'IconCommonSupport', 'WASHING_CMD&CTRL.DASHBOARD_MENU_MORE.SUPPORT'),
    errorLog: entry('ApplianceErrorList', 'icon.cross.danger', 'DASHBOARD_FRAME.ERROR_LOG'),
  };
}

type Entries = { readonly [Key in MoreEntryKey]?: MenuSection[number] };

/** The sections for a kind of appliance. `own` adds or replaces entries by key; `false` removes one. */
export function sectionsOf(kind: keyof typeof moreTables, facts: MenuFacts, own: Entries = {}): MenuSection[] {
  // own has to come last to win. A key set to undefined also hides the common entry, just as false
  // does.
  const entries: Entries = { ...commonEntries(facts), ...own };
  // A key without an entry leaves a gap in its section, which MenuSection allows.
  return moreTables[kind].map((table: { readonly [Key in MoreEntryKey]?: Key }) =>
    Object.values(table).map((key) => entries[key]),
  );
}
