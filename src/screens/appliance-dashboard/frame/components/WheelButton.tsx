/*
 * Draws one entry of the wheel: a round button with its icon and the title below, both inside the
 * same pressable. A press only calls `onPress`; the item's own `action` and `open` aren't run
 * here, so the caller has to see to them.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors as legacy } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import type { ActionWheelItem } from '../model/ActionWheelItem';
import { MenuIconView } from './MenuIconView';

export function WheelButton({ item, onPress }: { item: ActionWheelItem; onPress: () => void }) {
  const { colors } = useDesignSystem().semanticTkn;
  const color = item.disabled ? colors.kuv_sem_color_state_disabled : legacy.solidBlack;
  // Without an `id` the test ID falls back to the route, so two such entries for one route would
  // share it.
  return (
    <CustomPressable
      isDisabled={item.disabled}
      disabledReason={translate('DASHBOARD_FRAME.OUT_OF_REACH')}
      onPress={onPress}
      testID={`wheel-${item.id ?? item.navigation}`}
      style={styles.column}
    >
      <View style={styles.button}>
        <MenuIconView icon={item.svg} color={color} />
      </View>
      <Typography variant="body_xs_bold" color={color} textAlign="center" numberOfLines={2} style={styles.title}>
        {translate(item.title)}
      </Typography>
    </CustomPressable>
  );
}

/**
 * The radius is half of the button's 48, which makes it a circle. The title's `minHeight` keeps 32
 * free even when it fills one line.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 8, minWidth: 90, flexShrink: 1 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: legacy.solidWhite,
    ...shadows.medium,
  },
  title: { maxWidth: 100, minHeight: 32 },
});
