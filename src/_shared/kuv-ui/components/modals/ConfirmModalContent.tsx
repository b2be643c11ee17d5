/*
 * Puts a confirmation into the terms of a two-choice dialog: cancel becomes the first choice, in
 * the secondary variant, and confirm the second. The remaining props pass through to
 * DoubleChoiceModalContent unchanged. No closeModal is added here, so closing falls back to the
 * cancel handler unless the caller gives one.
 */
import { StyleSheet } from 'react-native';
import { families } from '@/_shared/design-system/model/legacyTheme';
import type { ButtonBaseProps } from '../text-buttons/ButtonBase';
import { DoubleChoiceModalContent, type DoubleChoiceModalContentProps } from './DoubleChoiceModalContent';

/**
 * The pattern removes the names ending in FirstChoice, FirstButton, SecondChoice or SecondButton.
 * secondButtonStyle ends otherwise, so callers can still set it.
 */
export interface ConfirmModalContentProps extends Omit<
  DoubleChoiceModalContentProps,
  `${string}${'First' | 'Second'}${'Choice' | 'Button'}`
> {
  /** Without it the dialog can only be confirmed. */
  cancelText?: string;
  cancelButtonProps?: ButtonBaseProps;
  onCancelClick?: () => void;
  confirmText?: string;
  confirmButtonProps?: ButtonBaseProps;
  onConfirmClick?: () => void;
}

const ignore = () => {};

/** What a dialog says, with "cancel" and "confirm" under it. */
export function ConfirmModalContent(props: ConfirmModalContentProps) {
  const { cancelText, cancelButtonProps, onCancelClick = ignore, ...rest } = props;
  const { confirmText, confirmButtonProps, onConfirmClick = ignore, ...content } = rest;
  return (
    <DoubleChoiceModalContent
      {...content}
      variantFirstButton="secondary"
      textFirstChoice={cancelText}
      buttonPropsFirstChoice={{ textStyle: styles.label, ...cancelButtonProps }}
      onClickFirstChoice={onCancelClick}
      textSecondChoice={confirmText}
      buttonPropsSecondChoice={{ textStyle: styles.label, ...confirmButtonProps }}
      onClickSecondChoice={onConfirmClick}
    />
  );
}

/**
 * A textStyle in the caller's button props replaces this one as a whole, because those props are
 * spread after it.
 */
const styles = StyleSheet.create({ label: { textAlign: 'center', fontFamily: families.bold, fontSize: 14 } });
