import type { RouteName, RouteParams } from '@/app/core/Routes';
import type { MenuIcon } from './MenuIcon';

/** A special feature on the wheel. */
export interface ActionWheelItem {
  id?: string;
  /** A text key. */
  title: string;
  svg: MenuIcon;
  /** What it opens. */
  navigation: RouteName;
  param?: RouteParams;
  /** Runs before the route opens. */
  action?: () => void;
  /** Replaces opening the route, for a flow with several possible first screens. */
  open?: () => void;
  disabled?: boolean;
  /** Brands, series and series versions, of which the appliance must match one. Undefined for all appliances. */
  availableFor?: readonly string[];
}
