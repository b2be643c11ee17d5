/*
 * Draws a tank as a fixed-size outlined box whose inner bar grows from the bottom to the measured
 * percentage. The tank's name stands above the box, and below it the level or the word for empty,
 * followed by a description of the contents. An empty tank turns both the outline and the level
 * text to the error colour, while a selected one gets a background and is announced as selected.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { Tank } from '../model/tanks';

/** One detergent tank with its level. */
export function TankGauge({ tank, percent, isEmpty, isSelected }: Tank & { isSelected: boolean }) {
  const { colors } = useDesignSystem().semanticTkn;
  const accent = colors.kuv_sem_color_accent_primary;
  const outline = isEmpty ? colors.kuv_sem_color_state_error : colors.kuv_sem_color_stroke_divider_primary;
  // Compares with undefined because 0 is a real level: 0 gives "0 %", an unknown level gives "--".
  // The bar has height 0 in both cases, so only the text tells them apart.
  const level = percent === undefined ? '--' : `${percent} %`;
  return (
    <Box
      flex={1}
      alignItems="center"
      gap={4}
      paddingVertical={12}
      borderRadius={12}
      backgroundColor={isSelected ? colors.kuv_sem_color_indicator_tertiary : undefined}
      accessible
      accessibilityState={isSelected ? { selected: true } : undefined}
      testID={`tank-${tank}`}
    >
      <Typography variant="title_sm">{tank}</Typography>
      <View style={[styles.tank, { borderColor: outline }]}>
        <View style={{ height: `${percent ?? 0}%`, backgroundColor: accent }} />
      </View>
      <Typography variant="body_md_bold" color={isEmpty ? outline : undefined}>
        {isEmpty ? translate('TANK_PASS.EMPTY') : level}
      </Typography>
      <Typography variant="body_xs_regular" textAlign="center">
        {translate(`TANK_PASS.CONTENT.${tank}`)}
      </Typography>
    </Box>
  );
}

const styles = StyleSheet.create({
  tank: { width: 48, height: 120, justifyContent: 'flex-end', overflow: 'hidden', borderWidth: 2, borderRadius: 12 },
});
