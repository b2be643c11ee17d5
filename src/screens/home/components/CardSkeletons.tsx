import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';

const rows = [0, 1, 2, 3, 4];

/** The cards' shapes while the first list is on its way. */
export function CardSkeletons() {
  const fill = { backgroundColor: useDesignSystem().semanticTkn.colors.kuv_sem_color_surface_high };
  return (
    <Box gap={8} accessibilityState={{ busy: true }}>
      {rows.map((row) => (
        <Box
          key={row}
          flexDirection="row"
          alignItems="center"
          gap={12}
          height={80}
          paddingHorizontal={16}
          backgroundColorKey="kuv_sem_color_surface_containerLow"
          borderRadiusKey="kuv_sem_border_radius_lg"
        >
          <View style={[styles.tile, fill]} />
          <View style={styles.bars}>
            <View style={[styles.bar, styles.title, fill]} />
            <View style={[styles.bar, styles.subtitle, fill]} />
          </View>
        </Box>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  tile: { width: 44, height: 44, borderRadius: 8 },
  bars: { gap: 8 },
  bar: { height: 12, borderRadius: 6 },
  title: { width: 160 },
  subtitle: { width: 90 },
});
