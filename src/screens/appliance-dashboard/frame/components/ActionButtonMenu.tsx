/*
 * Draws the face, icon and label of the bar's round button, without handling presses: whoever
 * renders it wraps it in something pressable. Colours follow from whether the button is blue and
 * enabled, and the icon gives way to a spinner while the item is waiting.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { theme } from '@/_shared/design-system/model/kitTheme';
import { colors as legacy } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import type { TabNavigatorItem } from '../model/TabNavigatorItem';
import { CircleButtonInsetShadow } from './CircleButtonInsetShadow';
import { MenuIconView } from './MenuIconView';
import { TabLabel } from './TabLabel';

/** The round button in the middle of the bar. On a raised bar it's smaller, and grey in place of white. */
export function ActionButtonMenu({ item, isRaised = false }: { item: TabNavigatorItem; isRaised?: boolean }) {
  const { colors } = useDesignSystem().semanticTkn;
  const { buttonColor = 'blue-400', disabled, hasShadow, insetShadow } = item;
  const size = isRaised ? 48 : 54;
  const isBlue = buttonColor === 'blue-400' && !disabled;
  // A disabled button is grey whatever its colour. Otherwise blue stays blue even on a raised bar,
  // and any other colour turns grey there but keeps its own on a flat bar.
  const face = !isBlue && (disabled || isRaised) ? legacy.wildSand : theme.colors[buttonColor];
  const dark = disabled ? colors.kuv_sem_color_state_disabled : colors.kuv_sem_color_onSurface_primary;
  // The icon is white on blue. The label below lies on the bar instead, so it takes `dark` in
  // either case.
  const color = isBlue ? theme.colors['white-100'] : dark;
  const icon = item.isWaiting ? (
    <Spinner size={24} color={color} />
  ) : (
    <MenuIconView icon={item.iconName} size="md" color={color} />
  );

  return (
    <>
      {isBlue && insetShadow ? (
        <CircleButtonInsetShadow icon={icon} size={size} />
      ) : (
        <View
          style={[
            styles.face,
            { width: size, height: size, backgroundColor: face },
            hasShadow && !disabled && shadows.medium,
          ]}
        >
          {icon}
        </View>
      )}
      <TabLabel item={item} color={dark} isBold={false} />
    </>
  );
}

/**
 * Half of the larger size, 54. At 48 the radius exceeds half the width, which still gives a
 * circle.
 */
const styles = StyleSheet.create({ face: { borderRadius: 27, alignItems: 'center', justifyContent: 'center' } });
