import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { HeaderProps } from './model/RouteHeader';

/** The header of every page whose subsystem draws none of its own: the way back, the title and one further action. */
export function PageHeader(props: HeaderProps) {
  const { title = '', hideLeftAction, hideLeftSlot, withXClose, rightIconName, hideRightSlot } = props;
  const { colors, grid } = useDesignSystem().semanticTkn;
  const { top } = useSafeAreaInsets();

  const isCloseOnLeft = withXClose || props.backIcon === 'x-close';
  const isRed = props.isBgRed || props.isBgRedModal || props.isLeftIconBgRed;
  const hasLeft = !hideLeftAction && !hideLeftSlot;
  const onLeft = props.leftAction ?? props.onPressLeft ?? props.onClosePress ?? NavigationService.goBack;

  const onRight = props.onPressRight ?? props.rightAction;
  const isHelp = Boolean(props.onPressInfo) || rightIconName === 'question-mark-circle';
  const hasRight = !hideRightSlot && rightIconName !== '' && (onRight ?? props.onPressInfo);

  const margin = grid.kuv_sem_grid_columns_margin;
  const iconColor = colors.kuv_sem_color_onSurface_primary;

  return (
    <View
      style={[
        styles.bar,
        {
          paddingTop: top,
          backgroundColor: props.isBgWhite
            ? colors.kuv_sem_color_surface_containerLow
            : colors.kuv_sem_color_surface_low,
          // An icon stands on the margin, the round ground of its button beyond it.
          paddingLeft: hasLeft ? margin - 10 : margin,
          paddingRight: hasRight ? margin - 10 : margin,
          borderColor: colors.kuv_sem_color_stroke_outline_primary,
        },
        (props.withShadow || props.headerWithShadow) && styles.line,
      ]}
    >
      {hasLeft && (
        <IconButton
          iconMonochromeName={isCloseOnLeft ? 'icon.common.close' : 'icon.common.arrow-back'}
          accessibilityLabel={translate(isCloseOnLeft ? 'DS.ACCESSIBILITY.CLOSE' : 'DS.ACCESSIBILITY.BACK')}
          variant={isRed ? 'dangerPrimary' : 'ghost'}
          color={isRed ? undefined : iconColor}
          onPress={onLeft}
        />
      )}
      <Typography variant="title_xs" headingLevel={1} numberOfLines={1} style={styles.title}>
        {translate(title)}
      </Typography>
      {hasRight && (
        <IconButton
          iconMonochromeName={isHelp ? 'icon.cross.help' : 'icon.common.close'}
          accessibilityLabel={translate(isHelp ? 'GLOBALS.GENERAL.HELP' : 'DS.ACCESSIBILITY.CLOSE')}
          color={iconColor}
          onPress={hasRight}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56 },
  line: { borderBottomWidth: 1 },
  title: { flex: 1 },
});
