/*
 * Draws a small badge over the corner of the parent that it's placed in, in the theme's error
 * colour unless `isBlue` is set.
 */
import { StyleSheet, View } from 'react-native';
import { BadgeDot } from '@/_shared/design-system/components/badges/BadgeDot';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { translate } from '@/app/core/translate';

/** A dot on an icon's corner that marks something new. */
export function MenuDot({ isBlue = false }: { isBlue?: boolean }) {
  const { semanticTkn } = useDesignSystem();
  const blue = semanticTkn.colors.kuv_sem_color_indicator_primary;
  return (
    <View style={styles.corner} testID="menu-dot">
      <BadgeDot
        backgroundColor={isBlue ? blue : semanticTkn.colors.kuv_sem_color_state_error}
        accessibilityLabel={translate('GLOBALS.GENERAL.NEW')}
      />
    </View>
  );
}

/**
 * Being absolute, the dot takes no room beside the icon. The negative insets push it 1 above the
 * parent and 3 past its end edge.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', top: -1, end: -3 } });
