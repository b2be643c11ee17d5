import { I18nManager, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationTopBar } from '@/_shared/design-system/components/navigation/NavigationTopBar';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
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
  const backIcon = I18nManager.getConstants().isRTL ? 'arrow-right' : 'arrow-left';
  const leftName = translate(withXClose ? 'DS.ACCESSIBILITY.CLOSE' : 'DS.ACCESSIBILITY.BACK');
  const rightName = translate(isHelp ? 'GLOBALS.GENERAL.HELP' : 'DS.ACCESSIBILITY.CLOSE');

  if (props.useNewDSHeader) {
    return (
      <View style={{ paddingTop: top }}>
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
      style={[removePadding && styles.noPadding, withShadow && shadows.little, props.style]}
      LeftSlot={
        hasLeft ? (
          <ButtonCircleIcon
            iconName={withXClose ? 'x-close' : backIcon}
            iconStyle={isLeftIconBgRed ? headerIconStyles.whiteIcon : headerIconStyles.closeIcon}
            isBgRed={isLeftIconBgRed}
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

const styles = StyleSheet.create({ noPadding: { paddingHorizontal: 0 }, noButton: { width: 44 } });
