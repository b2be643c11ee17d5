/*
 * Renders a modal dialog from a flat set of props and decides how its buttons behave. The checkbox
 * state lives here and feeds three things: whether the primary button is disabled, what the
 * checkbox callback receives, and the argument of both button handlers. Confirming, the close
 * button and the modal's own closing end in the completion callback, after their specific handler.
 * The secondary button only calls its handler, so there the caller has to close the dialog.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { PopupCard } from '@/_shared/design-system/components/popup/PopupCard';
import { plainText } from '@/_shared/design-system/components/shownText';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { ImmersivePopupProps } from '../model/ImmersivePopupProps';
import { isRed } from './isRed';
import { PopupPicture } from './PopupPicture';

/**
 * Applies unless noLimitTitleLength is set.
 */
const TITLE_LINES = 3;
/**
 * Applies unless withDescriptionLimit is exactly false; leaving that prop out keeps the limit.
 */
const DESCRIPTION_LINES = 8;

/** A dialog with a picture, texts, a checkbox and up to two buttons. */
export function ImmersivePopup(props: ImmersivePopupProps) {
  const { title, description, since, imageUri, tipText, children, isBgRed = false, isVisible = true } = props;
  // Names the dialog for screen readers. An empty title falls through to the description, and if
  // the result isn't a string, no label is passed.
  const name = title || description;
  const { primaryButtonText, secondaryButtonText, noSecondaryButton = false } = props;
  const { completeImmersivePopup: complete } = props;
  // Callers pass the popup's content only once, so the state of the checkbox is held here.
  const [isChecked, setIsChecked] = useState(props.checkBoxValue ?? false);

  const dontShowAgain = translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN');
  const { hasCheckboxButton = false, checkboxButtonText = dontShowAgain } = props;
  // A checkbox with its own text counts as a consent that the primary button waits for. With the
  // standard "don't show again" text it's merely an option and blocks nothing.
  const isConsent = hasCheckboxButton && checkboxButtonText !== dontShowAgain;
  const canDoWithout =
    props.disablePrimaryBtn === false || props.checkNotDisablePrimaryBtn || props.ignoreDisableFromCheckbox;
  // A true disablePrimaryBtn wins over everything else, even a ticked consent.
  const isDisabled = props.disablePrimaryBtn || (isConsent && !isChecked && !canDoWithout);
  // The custom style may be an array, so it's flattened before its background colour can be read.
  // The colour only selects the danger variant and isn't itself applied to the button.
  const destroys = isBgRed || isRed(StyleSheet.flatten(props.buttonCustomStyle)?.backgroundColor);

  // Updates the local state first, then reports the new value, so the checkbox works without a
  // callback too.
  const tick = (value: boolean) => {
    setIsChecked(value);
    props.checkboxButtonAction?.(value);
  };
  // The handler receives the checkbox state and runs before completion. With
  // ignoreCompleteOnPrimaryPress the caller has to complete the popup itself.
  const confirm = () => {
    props.onPressPrimaryButton?.(isChecked);
    if (!props.ignoreCompleteOnPrimaryPress) complete?.();
  };
  // Returns a press handler instead of running at once, because it's called during rendering.
  // Completion follows even if there's no specific handler.
  const leave = (handler?: () => void) => () => {
    handler?.();
    complete?.();
  };

  return (
    <CustomModal
      isVisible={isVisible}
      onClose={leave(props.onBackdropPress)}
      accessibilityLabel={typeof name === 'string' ? plainText(name) : undefined}
    >
      <View style={[styles.wrapper, props.customWrapperStyle]}>
        <PopupCard
          onClose={props.isCloseButtonVisible ? leave(props.onPressCloseButton) : undefined}
          footer={
            <ButtonGroup
              buttonPrimary={
                primaryButtonText
                  ? {
                      label: primaryButtonText,
                      onPress: confirm,
                      variant: destroys ? 'dangerPrimary' : 'primaryNeutral',
                      isDisabled,
                    }
                  : undefined
              }
              buttonGhost={
                secondaryButtonText && !noSecondaryButton
                  ? { label: secondaryButtonText, onPress: () => props.onPressSecondaryButton?.(isChecked) }
                  : undefined
              }
            />
          }
        >
          <View style={[styles.content, { minHeight: props.customHeight }, props.containerStyle]}>
            <PopupPicture imageUri={imageUri} isAlarm={isBgRed} style={props.imageStyle} />
            {!!title && (
              <Typography
                variant="title_sm"
                headingLevel={2}
                numberOfLines={props.noLimitTitleLength ? undefined : TITLE_LINES}
                style={props.titleStyle}
              >
                {!description && since}
                {title}
              </Typography>
            )}
            {!!description && (
              <Typography
                variant="body_md_regular"
                colorKey="kuv_sem_color_onSurface_secondary"
                numberOfLines={props.withDescriptionLimit === false ? undefined : DESCRIPTION_LINES}
                style={props.descriptionStyle}
              >
                {since}
                {description}
              </Typography>
            )}
            {!!tipText && (
              <Box flexDirection="row" gap={8} alignItems="center">
                <Icon.Monochrome name="icon.cross.info" colorKey="kuv_sem_color_accent_primary" />
                <Typography variant="body_sm_regular" style={styles.tip}>
                  {tipText}
                </Typography>
              </Box>
            )}
            {children}
            {hasCheckboxButton && (
              <View style={[styles.checkbox, props.checkboxContentContainerStyle]}>
                <Checkbox label={checkboxButtonText} isSelected={isChecked} onPress={tick} />
              </View>
            )}
          </View>
        </PopupCard>
      </View>
    </CustomModal>
  );
}

/**
 * With box-none the wrapper itself takes no touches; those beside the card go to what lies behind
 * it, while the card still gets its own.
 */
const styles = StyleSheet.create({
  wrapper: { width: '100%', alignItems: 'center', flexShrink: 1, pointerEvents: 'box-none' },
  content: { gap: 12 },
  tip: { flexShrink: 1 },
  checkbox: { alignSelf: 'stretch' },
});
