/*
 * Shows one hob statistic as a card: how often a program was launched, the program's name and, if
 * there is one, its main ingredient. The icon appears once per card: beside the program name when
 * there is no ingredient, otherwise inside the ingredient chip. Both names arrive as translation
 * keys and are translated here.
 */
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useFont } from '@/_shared/design-system/components/useFont';
import { translate } from '@/app/core/translate';
import { ht } from '@/app/frame/translations/ht';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { HobStatistic } from '@/services/model/records/Recipe';
import { getHobIngredientIcon, getHobProgramIcon } from '../hobIcons';

/** It fills the width of its place in the carousel. */
export function StatisticCard({ counter, programName, mainIngredient }: HobStatistic) {
  const { colors } = useDesignSystem().semanticTkn;
  // The translated sentence is set in body_sm, and this larger size goes in as boldClass so that
  // its bold part stands out.
  const { fontSize } = useFont({ variant: 'title_sm' });
  // One accent colour is shared by the icon and the chip's border, so they match in either layout.
  const accent = colors.kuv_sem_color_accent_primary;
  return (
    <CardFrame accessible style={styles.card} borderRadiusKey="kuv_sem_border_radius_lg" testID="statistic">
      <Typography variant="body_sm_regular">
        {ht('WASHING_CMD&CTRL.STATISTICS.TIMES_LAUNCHED', { counter, count: counter, boldClass: { fontSize } })}
      </Typography>
      <View style={[styles.row, styles.middle]}>
        {!mainIngredient && <IconMonochrome name={getHobProgramIcon(programName)} size="md" color={accent} />}
        <Typography variant="body_md_bold" numberOfLines={3} style={styles.shrinks}>
          {translate(programName)}
        </Typography>
      </View>
      {!!mainIngredient && (
        <View style={[styles.row, styles.chip, { borderColor: accent }]}>
          <IconMonochrome name={getHobIngredientIcon(mainIngredient) ?? GlyphMap['x-close']} size="sm" color={accent} />
          <Typography variant="body_sm_bold" numberOfLines={1} style={styles.shrinks}>
            {translate(mainIngredient)}
          </Typography>
        </View>
      )}
    </CardFrame>
  );
}

/**
 * The middle row takes the free height, which keeps the chip at the bottom of a card that is at
 * least 176 high. shrinks lets long names wrap or truncate beside the icon instead of pushing past
 * the edge.
 */
const styles = StyleSheet.create({
  card: { minHeight: 176, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  middle: { flex: 1 },
  shrinks: { flexShrink: 1 },
  chip: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderWidth: 1,
    borderRadius: 16,
    paddingVertical: 4,
    paddingHorizontal: 8,
  },
});
