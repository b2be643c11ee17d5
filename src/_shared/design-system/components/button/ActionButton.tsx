/*
 * Draws a button from three lookups: colours by variant, measures by size, and padding by content.
 * Presses, the disabled reason and the overlay are left to `CustomPressable`. While loading, a
 * spinner covers the hidden label.
 */
import { StyleSheet, View } from 'react-native';
import type { ButtonRecord } from '../../model/ButtonRecord';
import { actionButtonStyle } from '../../model/buttonStyles';
import { buttonVariants } from '../../model/buttonVariants';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Spinner } from '../Spinner';
import { Typography } from '../Typography';

export type ActionButtonProps = ButtonRecord;

export function ActionButton({
  label,
  onPress,
  variant = 'primaryBrand',
  size = 'md',
  isFullWidth = false,
  isDisabled = false,
  disabledReason,
  isLoading = false,
  iconMonochromeName,
  accessibilityLabel,
  accessibilityHint,
  testID,
}: ActionButtonProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  // Loading doesn't change the colours, although it blocks presses like `isDisabled` does.
  const colors = buttonVariants(semanticTkn)[isDisabled ? 'disabled' : variant];
  const { radius, gap, padding } = actionButtonStyle(componentTkn)[size];
  // Loading goes first, so a button with an icon also gets the loading padding meanwhile.
  const inner = padding[isLoading ? 'loading' : iconMonochromeName ? 'icon' : 'noIcon'];
  // The border is subtracted from the padding below so that outlined buttons are as large as
  // others: a padding of 12 with a border of 1 leaves 11. The pressed overlay lies inside the
  // border, so its radius is smaller by the same amount.
  const border = colors.borderColor ? semanticTkn.borders.kuv_sem_border_weight_1 : 0;

  // The reason is dropped while loading, so a press then does nothing instead of showing a notice.
  // `paddingStart` and `paddingEnd` swap sides in right-to-left layouts, so the padding stays with
  // the icon.
  return (
    <CustomPressable
      accessibilityLabel={accessibilityLabel ?? label}
      accessibilityHint={accessibilityHint}
      accessibilityState={{ busy: isLoading }}
      testID={testID}
      onPress={onPress}
      isDisabled={isDisabled || isLoading}
      disabledReason={isLoading ? undefined : disabledReason}
      style={[
        styles.button,
        {
          alignSelf: isFullWidth ? 'stretch' : 'flex-start',
          backgroundColor: colors.backgroundColor,
          borderColor: colors.borderColor,
          borderWidth: border,
          borderRadius: radius,
          paddingVertical: inner.vertical - border,
          paddingStart: inner.left + inner.horizontal - border,
          paddingEnd: inner.right + inner.horizontal - border,
        },
      ]}
      pressableStyle={{ backgroundColor: colors.pressedBackground, borderRadius: radius - border }}
    >
      {/* Hidden but still laid out while loading, so that the button keeps its width. */}
      <View style={[styles.content, { gap, opacity: isLoading ? 0 : 1 }]}>
        {iconMonochromeName && <IconMonochrome name={iconMonochromeName} size="sm" color={colors.color} />}
        <Typography
          variant={size === 'sm' ? 'body_sm_bold' : 'button_default'}
          color={colors.color}
          textAlign="center"
          numberOfLines={2}
          style={styles.label}
        >
          {label}
        </Typography>
      </View>
      {isLoading && (
        <View style={styles.spinner}>
          <Spinner color={colors.color} />
        </View>
      )}
    </CustomPressable>
  );
}

ActionButton.displayName = 'Button.Action';

/**
 * The content's minimum height equals the spinner's default size of 24, so the spinner fits
 * without making the button higher. The label may shrink, so a long one wraps next to the icon
 * instead of pushing out of the button.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 24 },
  label: { flexShrink: 1 },
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
