import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface SwipeableBottomDrawerProps {
  visible?: boolean;
  /** Called when the person swipes the drawer down or taps outside it. It stays open until `visible` is false. */
  closeAction?: () => void;

  headerTitle?: string;
  headerTitleStyle?: StyleProp<TextStyle>;
  /** Keeps the title's case; by default it's in capitals. */
  notUseUC?: boolean;
  /** Gives each word of the title a capital. */
  capitalize?: boolean;
  /** Stands in place of the title. */
  headerComponent?: ReactNode;
  hideHeader?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  withHeaderShadow?: boolean;

  /** Of the white panel. */
  contentStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  maxHeight?: number;
  isScroll?: boolean;
  /** Scrolls to the top whenever it changes to true. */
  scrollToTop?: boolean;
  scrollToEnd?: boolean;

  /** Stays in place under the content, such as a button. */
  fixedBottomComponent?: ReactNode;
  fixedBottomComponentStyle?: StyleProp<ViewStyle>;
  /** Comes after the content and scrolls with it. */
  renderFooter?: ReactNode;
  footerStyle?: StyleProp<ViewStyle>;
  footerAction?: () => void;
  footerActionText?: string;
  footerActionStyle?: StyleProp<ViewStyle>;
  footerActionTextStyle?: StyleProp<TextStyle>;

  onModalShow?: () => void;
  onModalHide?: () => void;
  hasBackdrop?: boolean;
  children?: ReactNode;
}
