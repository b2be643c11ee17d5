/*
 * Shows a message in a bar at the page's bottom, with an icon and a button to close it. It keeps
 * no state of its own: the parent sets message, and the button and the timer only call onClose, so
 * the bar stays until the parent clears message.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Spoken } from '@/app/core/Spoken';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { KitTypography } from '@/_shared/kuv-ui/components/kit/KitTypography';
import { translate } from '@/app/core/translate';
import { useAfter } from '@/app/core/useAfter';

interface ToastMessageProps {
  /** The toast is visible while this is set. */
  message?: string;
  /** Called by the close button, and after a timeout. */
  onClose: () => void;
  /** The distance from the page's bottom, so that it doesn't cover the buttons. */
  bottom?: number;
}

const SHOWN_MS = 5000;

/**
 * memo compares the props shallowly, so a parent that passes a new onClose function on each render
 * makes this render again too.
 */
export const ToastMessage = memo(function ToastMessage({ message, onClose, bottom = 24 }: ToastMessageProps) {
  // This has to stay above the early return, as hooks must run in the same order on every render,
  // also while there is no message.
  useAfter(SHOWN_MS, onClose, message);

  // An empty string hides the toast just as undefined does.
  if (!message) return null;
  return (
    <Spoken text={message} style={[styles.bar, { bottom }]}>
      <IconMonochrome name="icon.cross.info" color={colors.solidWhite} />
      <KitTypography size="14px" colorScheme="white-100" style={styles.message}>
        {message}
      </KitTypography>
      <CustomPressable onPress={onClose} style={styles.button}>
        <KitTypography size="14px" weight="bold" colorScheme="white-100" uppercase>
          {translate('GLOBALS.GENERAL.GOT_IT')}
        </KitTypography>
      </CustomPressable>
    </Spoken>
  );
});

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 10,
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.mineShaft,
    backgroundColor: colors.mineShaft,
  },
  message: { flex: 1, marginLeft: 12, marginRight: 24 },
  button: { minHeight: 44, justifyContent: 'center' },
});
