import type { RouteName, RouteParams } from '@/app/core/Routes';
import type { MenuIcon } from '../../frame/model/MenuIcon';

/** An entry under More, in the drawer or on the screen. */
export interface MenuDrawerItem {
  /** A text key. */
  title: string;
  icon: MenuIcon;
  /** What it opens. It's offered once that route exists. */
  path: RouteName;
  params?: RouteParams;
  /** It opens this page of the web in place of a route. */
  address?: string;
  /** A press that goes through is reported as this call to action. */
  ctaType?: string;
  badgeCounterValue?: number;
  showBadgeNew?: boolean;
  withDot?: boolean;
  /** On the More screen, for as long as that lives. */
  withDotUntilPressed?: boolean;
  /** It stays in sight, and a press says this at once, in the demo too. */
  unavailable?: () => void;
  /** What has to be asked first: it runs in place of the route, once the drawer has gone. */
  prompt?: () => void;
  /** Runs before the route opens. */
  onPress?: () => void;
  keepsDrawerOpen?: boolean;
}

/** A family writes `condition && entry` for what only some of its appliances have. */
export type MenuSection = readonly (MenuDrawerItem | false | undefined)[];
