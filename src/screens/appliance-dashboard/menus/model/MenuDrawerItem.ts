import type { RouteName, RouteParams } from '@/app/core/Routes';
import type { MenuIcon } from '../../frame/model/MenuIcon';

/** An entry under More, in the drawer or on the screen. */
export interface MenuDrawerItem {
  /** A text key. */
  title: string;
  icon: MenuIcon;
  /** What it opens. */
  path: RouteName;
  params?: RouteParams;
  /** A web page to open instead of a route. */
  address?: string;
  /** The name under which a successful press is tracked. */
  ctaType?: string;
  badgeCounterValue?: number;
  showBadgeNew?: boolean;
  withDot?: boolean;
  /** Shows a dot until it's pressed. Only on the More screen, and until that is unmounted. */
  withDotUntilPressed?: boolean;
  /** Runs instead of everything else, also in the demo: for an entry that is visible but not available. */
  unavailable?: () => void;
  /** A confirmation that runs instead of opening the route, after the drawer has closed. */
  prompt?: () => void;
  /** Runs before the route opens. */
  onPress?: () => void;
  keepsDrawerOpen?: boolean;
}

/** A family writes `condition && entry` for what only some of its appliances have. */
export type MenuSection = readonly (MenuDrawerItem | false | undefined)[];
