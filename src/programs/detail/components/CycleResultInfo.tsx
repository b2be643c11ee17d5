/*
 * Shows result figures as a wrapping grid of icon, title and value. The caller decides which
 * figures appear and in what order; the grid decides how many fit in a row from the text size.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { Glyph } from '@/_shared/kuv-ui/components/visuals/Glyph';
import type { Figure } from '../model/resultFigures';

function ProgramInfoItem({ figure: { title, icon, value } }: { figure: Figure }) {
  const { colors } = useDesignSystem().semanticTkn;
  const width = useIsLargeText() ? '100%' : '50%';
  // Being accessible as a whole, the item is read out in one go as "title: value" instead of as
  // separate texts. The testID is the title as shown, so it changes with that text.
  return (
    <View accessible accessibilityLabel={`${title}: ${value}`} testID={title} style={[styles.item, { width }]}>
      <Glyph name={icon} style={{ fontSize: 36, color: colors.kuv_sem_color_accent_primary }} />
      <Box flex={1}>
        <Typography variant="body_xs_regular" numberOfLines={2} color={colors.kuv_sem_color_onSurface_secondary}>
          {title}
        </Typography>
        <Typography variant="body_sm_bold" numberOfLines={1}>
          {value}
        </Typography>
      </Box>
    </View>
  );
}

/** What the program will do, two figures to a row, or one if the text is large. */
export const CycleResultInfo = ({ figures }: { figures: readonly Figure[] }) => (
  <Box style={styles.figures} backgroundColorKey="kuv_sem_color_surface_containerLow">
    {figures.map((figure) => (
      <ProgramInfoItem key={figure.key} figure={figure} />
    ))}
  </Box>
);

/**
 * There is a rowGap but no gap between columns: two items of 50% fill a row exactly, so a gap
 * would push the second onto a row of its own.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, padding: 12, borderRadius: 8 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 40 },
});
