/*
 * Draws one of two sets of buttons, depending on whether there's a next page. Before the last page
 * that's a lone Next button, and the caller's texts, actions and styles are ignored. After that
 * come the confirm button and, if it has a text, a cancel button.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/_shared/design-system/components/button/Button';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { TutorialButtonOptions } from './model/TutorialProps';

interface TutorialButtonsProps extends TutorialButtonOptions {
  /** Undefined on the last page. */
  onNext?: () => void;
  /**
   * Stands in for a confirm or cancel action that the caller left out. A custom action replaces
   * it.
   */
  onEnd: () => void;
}

export function TutorialButtons({ onNext, onEnd, ...own }: TutorialButtonsProps) {
  if (onNext) {
    return (
      <RepeatedTaps>
        <Button.Action label={translate('GLOBALS.GENERAL.NEXT')} onPress={onNext} isFullWidth />
      </RepeatedTaps>
    );
  }

  // Custom colours aren't applied: a red background selects the red button variant instead.
  const { backgroundColor, ...place } = StyleSheet.flatten(own.confirmButtonStyle) ?? {};
  // What remains in `place` goes to the wrapping view, so the caller can still set margins or a
  // width. An empty `confirmButtonText` falls back to the default label, as a missing one does.
  return (
    <View>
      <View style={place}>
        <Button.Action
          variant={own.isBgRed || backgroundColor === colors.cherryRed ? 'dangerPrimary' : undefined}
          label={own.confirmButtonText || translate('GLOBALS.GENERAL.GOT_IT')}
          onPress={own.confirmButtonAction ?? onEnd}
          isDisabled={own.isConfirmButtonDisabled}
          isFullWidth
        />
      </View>
      {!!own.cancelButtonText && (
        <View style={styles.cancel}>
          <Button.Action
            variant="secondary"
            label={own.cancelButtonText}
            onPress={own.cancelButtonAction ?? onEnd}
            isFullWidth
          />
        </View>
      )}
      <Shield />
    </View>
  );
}

const styles = StyleSheet.create({ cancel: { marginTop: 8 } });
