import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { RouteName } from '@/app/core/Routes';

export interface DefaultHeaderProps {
  /** A key, or a finished text. */
  title?: string;
  /** A person has typed the title: it's never taken for a key. */
  isTitleTyped?: boolean;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;

  back?: boolean;
  backIcon?: boolean;
  /** A cross instead of the back arrow. Without a left button it's on the right. */
  withXClose?: boolean;
  /** Replaces the default action of the back button. */
  leftAction?: () => void;
  hideLeftAction?: boolean;
  isLeftIconBgRed?: boolean;
  /** The back button opens the appliance's dashboard. */
  backToDashboard?: boolean;

  /** An empty string shows no icon. */
  rightIconName?: 'question-mark-circle' | 'x-close' | '';
  rightAction?: () => void;
  rightComponent?: ReactNode;
  rightComponentStyle?: StyleProp<ViewStyle>;

  isBackgroundWhite?: boolean;
  withShadow?: boolean;
  removePadding?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Uses the newer header design. */
  useNewDSHeader?: boolean;

  /** Determines where the back button leads when the history is empty. */
  activeApplianceType?: string;
  lastScreenInTabView?: RouteName | null;
}
