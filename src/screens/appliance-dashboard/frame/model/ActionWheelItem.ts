import type { RouteName, RouteParams } from '@/app/core/Routes';
import type { MenuIcon } from './MenuIcon';

/** A special feature on the wheel. */
export interface ActionWheelItem {
  id?: string;
  /** A text key. */
  title: string;
  svg: MenuIcon;
  /** What it opens. It's offered once that route exists. */
  navigation: RouteName;
  param?: RouteParams;
  /** Runs before the route opens. */
  action?: () => void;
  /** In place of opening the route, for a flow that may begin on one of several. */
  open?: () => void;
  disabled?: boolean;
  /** Brands, series and series versions, one of which the appliance has to be. Without any it's for all. */
  availableFor?: readonly string[];
}
