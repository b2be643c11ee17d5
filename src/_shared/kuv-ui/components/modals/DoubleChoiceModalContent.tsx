import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CloseButton } from '@/_shared/design-system/components/button/CloseButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import type { ButtonBaseProps } from '../text-buttons/ButtonBase';
import { ButtonTextPrimary } from '../text-buttons/ButtonTextPrimary';
import { ButtonTextPrimaryEmoji } from '../text-buttons/ButtonTextPrimaryEmoji';
import { useDialogClose } from './DialogFrame';

export interface DoubleChoiceModalContentProps {
  /** "secondary" makes it less prominent than the second button. */
  variantFirstButton?: 'primary' | 'secondary';
  /** Without it only the second button is shown. */
  textFirstChoice?: string;
  buttonPropsFirstChoice?: ButtonBaseProps;
  onClickFirstChoice?: () => void;
  hideCancelButton?: boolean;
  textSecondChoice?: string;
  buttonPropsSecondChoice?: ButtonBaseProps;
  onClickSecondChoice?: () => void;
  disableConfirmBtn?: boolean;
  /** For a destructive action: the second button is red. */
  isDestructive?: boolean;
  /** Places the buttons below each other. */
  buttonColumn?: boolean;
  /** Shows a close button. */
  buttonClose?: boolean;
  /** The action of the close button. By default that of the first button. */
  closeModal?: () => void;
  wrapViewStyle?: StyleProp<ViewStyle>;
  childViewStyle?: StyleProp<ViewStyle>;
  buttonsViewStyle?: StyleProp<ViewStyle>;
  confirmButtonStyle?: StyleProp<ViewStyle>;
  /** Of the place of the second button. */
  secondButtonStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What a dialog says, with up to two answers under it. */
export function DoubleChoiceModalContent(props: DoubleChoiceModalContentProps) {
  const { textFirstChoice, onClickFirstChoice, hideCancelButton = false, buttonColumn = false } = props;
  const { closeModal = onClickFirstChoice, confirmButtonStyle, buttonPropsSecondChoice } = props;
  useDialogClose(() => closeModal?.());
  const FirstButton = props.variantFirstButton === 'secondary' ? ButtonTextPrimaryEmoji : ButtonTextPrimary;
  const { colors } = useDesignSystem().semanticTkn;
  const warning = props.isDestructive && { backgroundColor: colors.kuv_sem_color_state_error };
  const hasFirst = !!textFirstChoice && !hideCancelButton;
  return (
    <View style={[styles.wrapper, props.wrapViewStyle]}>
      {props.buttonClose && (
        <View style={styles.close}>
          <CloseButton onPress={() => closeModal?.()} />
        </View>
      )}
      <DSScrollView style={[styles.content, props.childViewStyle]} alwaysBounceVertical={false}>
        {props.children}
      </DSScrollView>
      <View style={[styles.buttons, buttonColumn && styles.column, props.buttonsViewStyle]}>
        {hasFirst && (
          <View style={styles.choice}>
            <FirstButton {...props.buttonPropsFirstChoice} onPress={onClickFirstChoice}>
              {textFirstChoice}
            </FirstButton>
          </View>
        )}
        {!!props.textSecondChoice && (
          <View style={[styles.choice, props.secondButtonStyle]}>
            <ButtonTextPrimary
              {...buttonPropsSecondChoice}
              disabled={props.disableConfirmBtn || buttonPropsSecondChoice?.disabled}
              style={[warning, buttonPropsSecondChoice?.style, confirmButtonStyle]}
              onPress={props.onClickSecondChoice}
            >
              {props.textSecondChoice}
            </ButtonTextPrimary>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { flexGrow: 1, flexShrink: 1 },
  // In the corner of the card, beyond the margin of its texts.
  close: { alignSelf: 'flex-end', marginTop: -8, marginEnd: -8 },
  content: { flexGrow: 0, flexShrink: 1, marginBottom: 4 },
  // The buttons wrap if their labels don't fit side by side.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 32, marginTop: 10 },
  choice: { flexGrow: 1, flexShrink: 1 },
  column: { flexDirection: 'column', alignItems: 'stretch' },
});
