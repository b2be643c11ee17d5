import type { RouteName, RouteParams } from '@/app/core/Routes';
import type { ActionWheelItem } from './ActionWheelItem';
import type { MenuEnum } from './MenuEnum';
import type { MenuIcon } from './MenuIcon';

/** One tab of a dashboard's bar. */
export interface TabNavigatorItem {
  /** Unique in its bar. A tab that is named after a route shows that route's screen. */
  name: RouteName | MenuEnum;
  /** Another route's screen to show; null for a press that leaves the screen in view. */
  screen?: RouteName | null;
  /** The initial parameters of its screen. */
  params?: RouteParams;
  /** A page that a press opens above the bar. */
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
  /** The text key of the message for a press while it's disabled. */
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
  /** Its command is pending. */
  isWaiting?: boolean;
  /** Its last command wasn't carried out, or isn't known to be. */
  hasFailed?: boolean;
  /** The entries of its wheel. With an empty list the button is hidden. */
  menuElements?: readonly ActionWheelItem[];
  /** For a menu that opens the wheel itself. */
  isVisibleWheel?: boolean;
}
