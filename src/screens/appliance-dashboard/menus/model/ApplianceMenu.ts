import type { AppState } from '@/app/core/AppState';
import type { RouteName } from '@/app/core/Routes';
import type { AppDispatch } from '@/app/core/storeHandle';
import type { WidgetTypeName } from '@/app/frame/widgets/model/widgetCatalogue';
import type { Appliance } from '@/appliances/model/Appliance';
import type { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import type { ToastMessageProps } from '@/notifications/model/NotificationRequest';
import type { NotificationId } from '@/notifications/model/NotificationIds';
import type { Notify } from '../../model/Notify';
import type { TabNavigatorItem } from '../../frame/model/TabNavigatorItem';
import type { Reach } from '../../model/reach';
import type { MenuSection } from './MenuDrawerItem';

/** A type of appliance, a group of air conditioners, or a widget: everything that has a menu. */
export type MenuType = Appliance['applianceTypeName'] | WidgetTypeName;

/** The data and functions that every menu gets. */
export interface MenuFacts {
  /** Undefined for a group, a widget or an accessory. */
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
  toast: (id: NotificationId, text: string, icon?: ToastMessageProps['icon']) => void;
  /** For actions that need a confirmation. */
  notify: Notify;
  showFeatureNotAvailableToast: () => void;
}

/** A type's tab bar, and the entries under "More". */
export interface ApplianceMenu<Own extends object = object> {
  /** Selects further values from the store. Return a flat object, as it's compared shallowly. */
  select?(state: AppState): Own;
  tabs(facts: MenuFacts & Own): readonly TabNavigatorItem[];
  more(facts: MenuFacts & Own): readonly MenuSection[];
  /** Routes, besides the shop, that only show a toast in the demo. */
  itemsToDisableForDemoMode?: readonly RouteName[];
  /** A bar with round corners and a shadow. */
  isRaised?: boolean;
}
