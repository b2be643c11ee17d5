/*
 * Turns the props of a toast into those of a `NoticeBar`: it picks the picture and its colour, the
 * label for closing, the undo action and the timeout. It keeps no state, so whoever renders it
 * must take it away after `onClose`, or set `isVisible` to false.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconChar } from '@/_shared/kuv-ui/components/visuals/IconChar';
import { translate } from '@/app/core/translate';
import type { ToastMessageProps } from '../model/NotificationRequest';
import { NoticeBar } from './NoticeBar';
import { NoticeFoot } from './NoticeFoot';

interface ToastViewProps extends Omit<Partial<ToastMessageProps>, 'duration' | 'closeAction'> {
  isVisible?: boolean;
  /** Closes automatically after `timeout` milliseconds. */
  withTimeout?: boolean;
  /**
   * In milliseconds, 5000 by default, but without effect unless `withTimeout` is set.
   */
  timeout?: number;
  onClose?: () => void;
}

/**
 * Lets the bar have a handler to call when the caller gives none.
 */
const nothing = () => {};

/** A toast at the bottom of the window, wherever the component is rendered. */
export function ToastView(props: ToastViewProps) {
  const { isVisible = true, message, icon, svg, iconWithBG, buttonCloseText, hideCloseButtonText, toastColor } = props;
  const { withTimeout, timeout = 5000, onCloseWithTimeout, onClose = nothing, undoAction } = props;
  const { colors } = useDesignSystem().semanticTkn;
  if (!isVisible) return null;

  // With `iconWithBG` the icon lies on a white circle and needs the colour for light surfaces;
  // otherwise it lies on the toast itself.
  const color = iconWithBG ? colors.kuv_sem_color_onSurface_primary : colors.kuv_sem_color_onSurface_inverse;
  // An `svg` wins over a named `icon`; with neither there is no picture, and no empty circle
  // either.
  const picture = svg ?? (icon && <IconChar iconName={icon} style={{ fontSize: 36, marginHorizontal: -6, color }} />);
  return (
    <NoticeFoot>
      <NoticeBar
        text={message}
        icon={iconWithBG && picture ? <View style={styles.circle}>{picture}</View> : picture}
        backgroundColor={toastColor}
        closeLabel={hideCloseButtonText ? undefined : buttonCloseText}
        action={undoAction && { label: translate('GLOBALS.GENERAL.UNDO'), onPress: undoAction }}
        onClose={onClose}
        timeout={withTimeout ? timeout : undefined}
        onTimeout={onCloseWithTimeout}
      />
    </NoticeFoot>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 8,
    backgroundColor: '#FFFFFF',
  },
});
