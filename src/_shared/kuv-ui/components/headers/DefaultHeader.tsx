import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationTopBar } from '@/_shared/design-system/components/navigation/NavigationTopBar';
import { useIsRightToLeft } from '@/_shared/design-system/components/useIsRightToLeft';
import { colors, shadows } from '@/_shared/design-system/model/legacyTheme';
import { getTranslatedText, translate } from '@/app/core/translate';
import { ButtonCircleIcon } from '../round-buttons/ButtonCircleIcon';
import type { DefaultHeaderProps } from './DefaultHeaderProps';
import { headerIconStyles } from './headerIconStyles';
import { leaveBy } from './leaveBy';
import { ViewHeader } from './ViewHeader';

/** The header of most pages: the way back, the title and one further action. */
export function DefaultHeader(props: DefaultHeaderProps) {
  const { title = '', subtitle, hideLeftAction = false, withXClose = false, isLeftIconBgRed, disabled } = props;
  const { leftAction = () => leaveBy(props), rightAction, rightComponent, removePadding, withShadow } = props;
  const { top } = useSafeAreaInsets();
  const hasLeft = !hideLeftAction && !!(props.back || props.backIcon || withXClose || props.leftAction);
  const { rightIconName = withXClose && !hasLeft && rightAction ? 'x-close' : '' } = props;
  const isHelp = rightIconName === 'question-mark-circle';
  const backIcon = useIsRightToLeft() ? 'arrow-right' : 'arrow-left';
  const leftName = translate(withXClose ? 'DS.ACCESSIBILITY.CLOSE' : 'DS.ACCESSIBILITY.BACK');
  const rightName = translate(isHelp ? 'GLOBALS.GENERAL.HELP' : 'DS.ACCESSIBILITY.CLOSE');

  if (props.useNewDSHeader) {
    return (
      <View style={[styles.newer, { paddingTop: top + ABOVE_NEWER }]}>
        <NavigationTopBar
          title={getTranslatedText(title)}
          leftAction={hasLeft ? leftAction : undefined}
          leftAccessibilityLabel={leftName}
          rightAction={rightIconName ? rightAction : undefined}
          rightIconName={isHelp ? 'icon.cross.help' : 'icon.common.close'}
          rightAccessibilityLabel={rightName}
        />
      </View>
    );
  }
  const right = !!rightIconName && (
    <ButtonCircleIcon
      iconName={rightIconName}
      iconStyle={headerIconStyles.closeIcon}
      style={styles.button}
      accessibilityLabel={rightName}
      disabled={disabled}
      onPress={rightAction}
    />
  );
  return (
    <ViewHeader
      title={getTranslatedText(title)}
      subtitle={subtitle}
      subtitleStyle={props.subtitleStyle}
      isBackgroundWhite={props.isBackgroundWhite}
      rightComponentStyle={props.rightComponentStyle}
      style={[styles.header, removePadding && styles.noPadding, withShadow && shadows.little, props.style]}
      LeftSlot={
        hasLeft ? (
          <ButtonCircleIcon
            iconName={withXClose ? 'x-close' : backIcon}
            iconStyle={isLeftIconBgRed ? headerIconStyles.whiteIcon : headerIconStyles.closeIcon}
            isBgRed={isLeftIconBgRed}
            style={!isLeftIconBgRed && styles.button}
            accessibilityLabel={leftName}
            disabled={disabled}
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

/** Titles stand at the same height, however a header is drawn. */
const ABOVE_NEWER = 13;

const styles = StyleSheet.create({
  newer: { paddingBottom: ABOVE_NEWER, backgroundColor: colors.pampas },
  // An icon stands on the page's margin, the round ground of its button beyond it.
  header: { paddingHorizontal: 6 },
  noPadding: { paddingHorizontal: 0 },
  button: { backgroundColor: colors.transparent },
  noButton: { width: 44 },
});
