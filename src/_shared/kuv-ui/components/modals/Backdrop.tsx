import { useRef, useState, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type ModalProps, type StyleProp, type ViewStyle } from 'react-native';
import { useWindowInsets } from '@/_shared/design-system/components/overlay/windows';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { translate } from '@/app/core/translate';
import { DialogFrameContext } from './DialogFrame';

interface BackdropProps extends Pick<ModalProps, 'visible' | 'transparent' | 'accessibilityLabel'> {
  /** Called by the back button, Escape and a tap outside the dialog. By default they trigger the dialog's "cancel". */
  onRequestClose?: () => void;
  /** The caller positions the dialog within the whole window. By default it's centred in the safe area. */
  noSafeArea?: boolean;
  /** Of the area in which the dialog stands. */
  styleViewWrapper?: StyleProp<ViewStyle>;
  /** Replaces the default margin; ignored if it has no margin itself. */
  styleView?: ViewStyle;
  children?: ReactNode;
}

/** The dimmed window with a dialog in it. */
export function Backdrop(props: BackdropProps) {
  const { visible = true, onRequestClose, noSafeArea, styleViewWrapper, styleView, children } = props;
  const { top, bottom } = useWindowInsets();
  const [name, setName] = useState<string>();
  const close = useRef<(() => void) | undefined>(undefined);
  const [frame] = useState(() => ({
    setName,
    setOnClose: (onClose: (() => void) | undefined) => {
      close.current = onClose;
    },
  }));
  return (
    <CustomModal
      isVisible={visible}
      onClose={() => (onRequestClose ?? close.current)?.()}
      accessibilityLabel={props.accessibilityLabel ?? name ?? translate('GLOBALS.GENERAL.ATTENTION')}
    >
      <DialogFrameContext value={frame}>
        <KeyboardAvoidingView
          behavior="padding"
          style={[
            noSafeArea === true ? styles.overlay : [styles.safeArea, { paddingTop: top, paddingBottom: bottom }],
            styleViewWrapper,
          ]}
        >
          <View
            style={[
              styles.inner,
              styleView?.margin ? styleView : styles.spacer,
              noSafeArea === true && !styleView?.margin && styles.fills,
            ]}
          >
            {children}
          </View>
        </KeyboardAvoidingView>
      </DialogFrameContext>
    </CustomModal>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  safeArea: {
    position: 'absolute',
    bottom: 0,
    justifyContent: 'center',
    width: '100%',
    maxWidth: 512,
    height: '100%',
    pointerEvents: 'box-none',
  },
  inner: { flexShrink: 1, maxWidth: '100%', pointerEvents: 'box-none' },
  spacer: { margin: 16 },
  fills: { flexGrow: 1 },
});
