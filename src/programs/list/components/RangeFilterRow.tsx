/*
 * Lets a person narrow a range with two handles and shows the chosen limits as text. The slider
 * moves in whole steps from the lowest value, but the highest value needn't lie on a step. Its end
 * is therefore rounded up for the slider and cut back to the real value when a choice is reported.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { SliderHorizontal } from '@/_shared/design-system/components/sliders/SliderHorizontal';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { RangeFilter } from '../../model/ProgramFilters';

interface RangeFilterRowProps {
  title: string;
  range: RangeFilter | undefined;
  step: number;
  text: (value: number) => string;
  onChange: (range: RangeFilter) => void;
}

/** A range slider. It's hidden if all programs have the same value. */
export function RangeFilterRow({ title, range, step, text, onChange }: RangeFilterRowProps) {
  if (!range || range.defaultValues.minValue >= range.defaultValues.maxValue) return null;
  // Until something is selected, the whole range counts as selected.
  const { defaultValues, selectedValues: { minValue, maxValue } = defaultValues } = range;
  const { minValue: lowest, maxValue: highest } = defaultValues;
  // The slider's end is rounded up to a whole step, so its last position means the highest value.
  const onSteps = (value: number) => lowest + Math.ceil((value - lowest) / step) * step;
  // Cuts both limits to the highest value. With 20 to 58 in steps of 5, the slider ends at 20 + 8
  // * 5 = 60, and choosing 60 reports 58. If the slider passes only one value, the upper limit is
  // the highest. The default values are handed on unchanged, as the next render needs them for the
  // slider's ends.
  const choose = (from: number, to = highest) =>
    onChange({ defaultValues, selectedValues: { minValue: Math.min(from, highest), maxValue: Math.min(to, highest) } });
  return (
    <PageSection title={title}>
      <Box
        padding={16}
        gap={4}
        borderRadiusKey="kuv_sem_border_radius_lg"
        backgroundColorKey="kuv_sem_color_surface_containerLow"
      >
        <Typography variant="body_md_bold">{`${text(minValue)} – ${text(maxValue)}`}</Typography>
        <SliderHorizontal
          min={lowest}
          max={onSteps(highest)}
          step={step}
          initialValues={[minValue, onSteps(maxValue)]}
          onChange={choose}
          accessibilityLabel={title}
        />
      </Box>
    </PageSection>
  );
}
