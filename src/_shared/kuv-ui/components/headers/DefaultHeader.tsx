/*
 * Works out title, buttons and icons from many optional props, then hands them to one of two
 * headers: the newer PageBar or the older ViewHeader. Both get the same title, actions and labels,
 * so the choices are made once, before the branch.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { getTranslatedText, translate } from '@/app/core/translate';
import type { DefaultHeaderProps } from './DefaultHeaderProps';
import { leaveBy } from './leaveBy';
import { ViewHeader } from './ViewHeader';

/** The header of most pages: the way back, the title and one further action. */
export function DefaultHeader(props: DefaultHeaderProps) {
  const { subtitle, hideLeftAction = false, withXClose = false, isLeftIconBgRed, disabled } = props;
  const { rightAction, rightComponent, removePadding, withShadow } = props;
  // A typed title skips the translation, or one that happens to equal a key would be replaced.
  const title = props.isTitleTyped ? props.title : getTranslatedText(props.title ?? '');
  // Without an action of its own, the button leaves by leaveBy, which gets all the props when it's
  // pressed.
  const leftAction = props.leftAction ?? (() => leaveBy(props));
  // A leftAction alone is enough to show the button, and hideLeftAction overrules everything.
  const hasLeft = !hideLeftAction && !!(props.back || props.backIcon || withXClose || props.leftAction);
  // The cross moves to the right only if there is no left button and a rightAction exists:
  // withXClose, hideLeftAction and rightAction together give 'x-close'. An empty string isn't
  // replaced, so it still suppresses the icon.
  const rightIconName = props.rightIconName ?? (withXClose && !hasLeft && rightAction ? 'x-close' : '');
  const isHelp = rightIconName === 'question-mark-circle';
  const rightIcon = isHelp ? 'icon.cross.help' : 'icon.common.close';
  const rightName = translate(isHelp ? 'GLOBALS.GENERAL.HELP' : 'DS.ACCESSIBILITY.CLOSE');

  // Subtitle, rightComponent, disabled and style aren't passed on here; they count only for the
  // older header.
  if (props.useNewDSHeader) {
    return (
      <PageBar
        title={title}
        leftAction={hasLeft ? leftAction : undefined}
        isLeftClose={withXClose}
        rightAction={rightIconName ? rightAction : undefined}
        rightIconName={rightIcon}
        rightAccessibilityLabel={rightName}
        backgroundColor={props.isBackgroundWhite ? colors.solidWhite : undefined}
      />
    );
  }
  // Shared by both icon buttons, so disabled applies to both, but not to a rightComponent. The red
  // variant is spread later, and its white replaces this colour.
  const button = { color: colors.mineShaft, isDisabled: disabled };
  // An icon and an action are both needed. A rightComponent takes precedence over this button.
  const right = rightIconName && rightAction && (
    <IconButton {...button} iconMonochromeName={rightIcon} accessibilityLabel={rightName} onPress={rightAction} />
  );
  return (
    <ViewHeader
      title={title}
      subtitle={subtitle}
      subtitleStyle={props.subtitleStyle}
      isBackgroundWhite={props.isBackgroundWhite}
      rightComponentStyle={props.rightComponentStyle}
      style={[styles.header, removePadding && styles.noPadding, withShadow && shadows.little, props.style]}
      LeftSlot={
        hasLeft ? (
          <IconButton
            {...button}
            {...(isLeftIconBgRed && { variant: 'dangerPrimary', color: colors.solidWhite })}
            iconMonochromeName={withXClose ? 'icon.common.close' : 'icon.common.arrow-back'}
            accessibilityLabel={translate(withXClose ? 'DS.ACCESSIBILITY.CLOSE' : 'DS.ACCESSIBILITY.BACK')}
            onPress={leftAction}
          />
        ) : (
          <View style={styles.noButton} />
        )
      }
      RightSlot={rightComponent ?? (right || undefined)}
    />
  );
}

const styles = StyleSheet.create({
  // The icon is aligned with the page's margin; the button's round background extends beyond it.
  header: { paddingHorizontal: 6 },
  noPadding: { paddingHorizontal: 0 },
  noButton: { width: 44 },
});
