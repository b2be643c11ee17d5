/*
 * Offers a list of actions in a sheet, with a cancel button in the sheet's footer. A press on an
 * option runs its action and then asks the parent to close; the cancel button and the sheet itself
 * ask for the same through one shared function. The drawer keeps no state, so it stays open until
 * the parent sets `isVisible` to false.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { TypedText } from '../visuals/TypedText';
import { Drawer } from './Drawer';

interface DrawerOption {
  label: string;
  icon?: ReactNode;
  /**
   * An option without an action still closes the drawer.
   */
  action?: () => void;
}

interface MultioptionBottomDrawerProps {
  isVisible?: boolean;
  options: readonly DrawerOption[];
  onClose?: () => void;
  /**
   * Also names the whole sheet for screen readers, since the drawer has no title.
   */
  cancelText: string;
}

/** A choice of actions, with a way out under it. */
export function MultioptionBottomDrawer(props: MultioptionBottomDrawerProps) {
  const { isVisible = false, options, onClose, cancelText } = props;
  // The hook follows changes of the window, such as a rotation. The sheet may take half the height
  // and 100 more: in a window 800 high, at most 800 / 2 + 100 = 500.
  const { height } = useWindowDimensions();
  // Makes `onClose` optional for its callers and keeps the arguments of the press from reaching
  // it.
  const close = () => onClose?.();
  return (
    <Drawer
      isVisible={isVisible}
      onClose={close}
      accessibilityLabel={cancelText}
      maxHeight={height / 2 + 100}
      style={styles.clear}
      contentStyle={styles.options}
      footer={
        <CustomPressable onPress={close} style={styles.cancel} pressableStyle={styles.pressed}>
          <TypedText type="DESCRIPTION">{cancelText}</TypedText>
        </CustomPressable>
      }
    >
      {options.map(({ label, icon, action }, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- labels may be equal
        <Fragment key={index}>
          {index > 0 && <View style={styles.line} />}
          <CustomPressable
            onPress={() => {
              // The action isn't awaited, so the closing is requested even while asynchronous work
              // goes on. An action that throws at once leaves the drawer open.
              action?.();
              close();
            }}
            style={styles.option}
            pressableStyle={styles.pressed}
          >
            {icon}
            <TypedText type="DESCRIPTION" style={styles.label}>
              {label}
            </TypedText>
          </CustomPressable>
        </Fragment>
      ))}
    </Drawer>
  );
}

/**
 * The sheet's own ground is transparent, so the options and the cancel button appear as two
 * separate white blocks with a gap of 10 between them.
 */
const styles = StyleSheet.create({
  clear: { backgroundColor: colors.transparent },
  options: {
    margin: 16,
    marginTop: 0,
    marginBottom: 0,
    padding: 0,
    paddingBottom: 0,
    borderRadius: 15,
    backgroundColor: colors.solidWhite,
  },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 52, padding: 16 },
  label: { flexShrink: 1, marginStart: 10 },
  line: { height: 0.3, marginHorizontal: 16, backgroundColor: colors.grayNormal },
  cancel: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    marginTop: 10,
    borderRadius: 10,
    backgroundColor: colors.solidWhite,
  },
  pressed: { borderRadius: 10, backgroundColor: colors.lightGrayAlpha2 },
});
