import type { AppState } from '@/app/core/AppState';
import type { RouteName } from '@/app/core/Routes';
import type { AppDispatch } from '@/app/core/storeHandle';
import type { WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';
import type { Appliance } from '@/appliances/model/Appliance';
import type { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import type { ToastNotice } from '@/notifications/model/notices';
import type { NotificationId } from '@/notifications/model/NotificationIds';
import type { Notices } from '../../model/Notices';
import type { TabNavigatorItem } from '../../frame/model/TabNavigatorItem';
import type { Reach } from '../../model/reach';
import type { MenuSection } from './MenuDrawerItem';

/** What has a menu: a type of appliance, a group of air conditioners, or a widget. */
export type MenuType = Appliance['applianceTypeName'] | WidgetTypeName;

/** What the frame tells every menu, and what it does for it. */
export interface MenuFacts {
  /** None for a group, a widget or an accessory. */
  appliance: Omit<Appliance, 'lastShadow'> | undefined;
  /** The series version of its model or of its record, else its series. */
  series: string | undefined;
  reach: Reach;
  isDemoMode: boolean;
  /** The person's country and the app's language, two letters each. */
  country: string;
  language: string;
  unreadNotifications: number;
  isOtaAvailable: boolean;
  hasNewHints: boolean;
  hasNewStatistics: boolean;
  /** The flag that the configuration sets for a feature. */
  search: (section: SECTION_ENUM) => boolean | null;

  dispatch: AppDispatch;
  /** Takes the key of a text. */
  toast: (id: NotificationId, text: string, icon?: ToastNotice['icon']) => void;
  /** For what has to ask before it acts. */
  notices: Notices;
  showFeatureNotAvailableToast: () => void;
}

/** The bar of a type, and what stands under its More. Rows that lead to a missing route are left out by the frame. */
export interface ApplianceMenu<Own extends object = object> {
  /** What the family reads of the store beside the facts: a flat record of values. */
  select?(state: AppState): Own;
  tabs(facts: MenuFacts & Own): readonly TabNavigatorItem[];
  more(facts: MenuFacts & Own): readonly MenuSection[];
  /** Paths beside the shop that answer with the demo's toast. */
  itemsToDisableForDemoMode?: readonly RouteName[];
  /** A bar with round corners and a shadow. */
  isRaised?: boolean;
}
