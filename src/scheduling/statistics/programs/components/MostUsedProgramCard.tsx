/*
 * Draws one card with a launch count, a name and, for a recipe, its main ingredient. It holds no
 * state: the caller picks the item and its icons, and the card translates the text keys. A main
 * ingredient replaces the program icon with a line of its own.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { ProgramUse } from '@/services/model/records/statistics';

interface MostUsedProgramCardProps {
  /**
   * `title` is preferred to `programName`, also when it is an empty string, and both go through
   * `translate`.
   */
  item: Pick<ProgramUse, 'counter' | 'programName' | 'title' | 'mainIngredient'>;
  /** Undefined on pages without program icons. */
  programIcon?: AnyIcon;
  /**
   * Has an effect just for an item with a main ingredient. Undefined selects the cross glyph.
   */
  ingredientIcon?: AnyIcon;
}

export function MostUsedProgramCard({
  item,
  programIcon,
  ingredientIcon = GlyphMap['x-close'],
}: MostUsedProgramCardProps) {
  const { counter, programName, title, mainIngredient } = item;
  // Two cards of 40% fit in a wrapping row and a third doesn't; `flexGrow` then stretches them to
  // fill it, so a single last card takes the full width.
  return (
    <CardFrame accessible flexGrow={1} width="40%" padding={12} gap={4} borderRadiusKey="kuv_sem_border_radius_lg">
      <Typography variant="body_md_regular">
        {translate('WASHING_CMD&CTRL.STATISTICS.TIMES_LAUNCHED', { counter, count: counter })}
      </Typography>
      <Box flexDirection="row" alignItems="center" gap={8}>
        {programIcon && !mainIngredient && <IconMonochrome name={programIcon} size="lg" color={colors.veniceBlu} />}
        <Box flex={1}>
          <Typography variant="body_md_bold" numberOfLines={2}>
            {translate(title || programName)}
          </Typography>
        </Box>
      </Box>
      {!!mainIngredient && (
        <Box flexDirection="row" alignItems="center" gap={4}>
          <IconMonochrome name={ingredientIcon} color={colors.veniceBlu} />
          <Typography variant="body_sm_regular" numberOfLines={1}>
            {translate(mainIngredient)}
          </Typography>
        </Box>
      )}
    </CardFrame>
  );
}
