/*
 * Shows the coil map in a bottom sheet with one confirm button, and keeps no state of its own. A
 * press on the map goes out through onCoilPressed and comes back as selectedCoil, and the caller's
 * obstacle decides whether the button is enabled.
 */
import type { ReactNode } from 'react';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { CoilChoice, type CoilChoiceProps } from './CoilChoice';

interface CoilSelectionDrawerProps extends Omit<CoilChoiceProps, 'onSelect'> {
  visible: boolean;
  titleHeader: string;
  description?: string;
  /**
   * Leaves out the coil map, so that only the obstacle's text and the children remain in the
   * sheet.
   */
  hideHob?: boolean;
  /** A text key. */
  textBtnConfirm?: string;
  /** The reason why it can't be confirmed. */
  obstacle?: string;
  isStarting?: boolean;
  onCoilPressed: (coil: number) => void;
  onStartProgram: () => void;
  closeModal: () => void;
  /** Rendered below the map. */
  children?: ReactNode;
}

export function CoilSelectionDrawer(props: CoilSelectionDrawerProps) {
  // Only an undefined obstacle enables the button. Its text appears in the sheet once a coil is
  // selected; before that, the line below the map already asks for one.
  const { visible, textBtnConfirm = 'IH.BUTTONS.START', obstacle, program, needs, selectedCoil } = props;
  return (
    <BottomSheet.Standard
      isVisible={visible}
      title={props.titleHeader}
      description={props.description}
      onClose={props.closeModal}
      primaryButton={{
        label: translate(textBtnConfirm),
        isDisabled: obstacle !== undefined,
        disabledReason: obstacle,
        isLoading: props.isStarting,
        // The button can still be pressed while the drawer slides out.
        onPress: () => visible && props.onStartProgram(),
        testID: 'confirm-coil',
      }}
    >
      {!props.hideHob && <CoilChoice {...{ program, needs, selectedCoil }} onSelect={props.onCoilPressed} />}
      {!!selectedCoil && !!obstacle && (
        <Typography variant="body_md_regular" textAlign="center">
          {obstacle}
        </Typography>
      )}
      {props.children}
    </BottomSheet.Standard>
  );
}
