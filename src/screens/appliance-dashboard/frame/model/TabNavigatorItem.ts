import type { RouteName, RouteParams } from '@/app/core/Routes';
import type { ActionWheelItem } from './ActionWheelItem';
import type { MenuEnum } from './MenuEnum';
import type { MenuIcon } from './MenuIcon';

/** One tab of a dashboard's bar. */
export interface TabNavigatorItem {
  /** Unique in its bar. A tab that is named after a route shows that route's screen, and is there once the route is. */
  name: RouteName | MenuEnum;
  /** Another route's screen to show; null for a press that leaves the screen in view. */
  screen?: RouteName | null;
  /** What its screen is told at first. */
  params?: RouteParams;
  /** A page that a press opens above the bar. The tab is there once that route is. */
  path?: RouteName;
  iconName: MenuIcon;
  /** A text key. */
  label: string;
  labelToUpperCase?: boolean;
  testID?: string;
  /** Runs on every press. */
  onPress?: () => void;
  /** Without a screen it opens the drawer. */
  isMoreMenu?: boolean;
  disabled?: boolean;
  /** The key of what a press says while it's disabled. */
  disabledReason?: string;
  withRedDot?: boolean;
  withBlueDot?: boolean;

  /** The round button in the middle of the bar. */
  isActionButton?: boolean;
  buttonColor?: 'blue-400' | 'white-100';
  hasShadow?: boolean;
  insetShadow?: boolean;
  /** For a button that is a switch. */
  isOn?: boolean;
  /** Its command is under way. */
  isWaiting?: boolean;
  /** Its last command wasn't carried out, or isn't known to be. */
  hasFailed?: boolean;
  /** Its wheel. A wheel without entries takes its button with it. */
  menuElements?: readonly ActionWheelItem[];
  /** For a menu that opens the wheel itself. */
  isVisibleWheel?: boolean;
}
