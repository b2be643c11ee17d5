import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { RouteName } from '@/app/core/Routes';

export interface DefaultHeaderProps {
  /** A key, or a finished text. */
  title?: string;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;

  back?: boolean;
  backIcon?: boolean;
  /** A cross in place of the arrow. Without a left button it stands on the right. */
  withXClose?: boolean;
  /** Takes the place of the usual way back. */
  leftAction?: () => void;
  hideLeftAction?: boolean;
  isLeftIconBgRed?: boolean;
  /** The way back leads to the appliance's dashboard. */
  backToDashboard?: boolean;

  /** Empty for none. */
  rightIconName?: 'question-mark-circle' | 'x-close' | '';
  rightAction?: () => void;
  rightComponent?: ReactNode;
  rightComponentStyle?: StyleProp<ViewStyle>;

  isBackgroundWhite?: boolean;
  withShadow?: boolean;
  removePadding?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Draws it as the newer pages have it. */
  useNewDSHeader?: boolean;

  /** Where the way back leads when no page lies behind this one. */
  activeApplianceType?: string;
  lastScreenInTabView?: RouteName | null;
}
