/*
 * Draws a card with a two-ended slider for the duration and another for the difficulty. A slider
 * reports a partial filter that holds just its own range, and the text above it is computed from
 * `filters`. The parent therefore has to merge the change and pass the result back, or the text
 * won't follow the slider.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Slider } from '@/_shared/design-system/components/sliders/Slider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { ANY_DIFFICULTY, type Range, type RecipeFilterState } from '../model/RecipeFilterState';

interface RangeFiltersProps {
  durations: Range;
  filters: RecipeFilterState;
  setFilters: (changed: Partial<RecipeFilterState>) => void;
}

const LEVELS = ['LOW', 'MEDIUM', 'HIGH'];
/**
 * A level is an index into `LEVELS`, so 1 gives the key ending in MEDIUM. The array has to cover
 * the bounds of `ANY_DIFFICULTY`, 0 to 2.
 */
const levelText = (level: number) => translate(`RECIPES.DIFFICULTY.${LEVELS[level]}`);

/** Range filters for duration and difficulty. */
export function RangeFilters({ durations, filters, setFilters }: RangeFiltersProps) {
  const rows = [
    { name: 'duration', title: 'GLOBALS.GENERAL.DURATION', bounds: durations, textOf: hoursAndMinutes },
    { name: 'difficulty', title: 'FILTERS_IH_OV.FILTERS.DIFFICULTY', bounds: ANY_DIFFICULTY, textOf: levelText },
  ] as const;
  return rows.map(({ name, title, bounds, textOf }) => {
    // The `Set` below drops a repeated end: a difficulty from 1 to 1 is shown as one text, 0 to 2
    // as two with a dash.
    const ends = [filters[name].minValue, filters[name].maxValue];
    return (
      <CardFrame key={name} padding={16} gap={4} borderRadiusKey="kuv_sem_border_radius_lg">
        <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={8}>
          <Typography variant="body_md_bold">{translate(title)}</Typography>
          <Typography variant="body_md_regular">{[...new Set(ends)].map(textOf).join(' – ')}</Typography>
        </Box>
        <Slider.Horizontal
          min={bounds.minValue}
          max={bounds.maxValue}
          step={1}
          type="plain"
          variant={name === 'difficulty' ? 'discrete' : 'continuous'}
          initialValues={ends}
          onChange={(minValue, maxValue = minValue) => setFilters({ [name]: { minValue, maxValue } })}
          accessibilityLabel={translate(title)}
        />
      </CardFrame>
    );
  });
}
