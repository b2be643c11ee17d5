/*
 * Draws a titled card with a discrete slider between two icons. The parent owns the value: a
 * choice leaves through onChange, and the slider is given the value prop again at each render.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { Slider } from '@/_shared/design-system/components/sliders/Slider';
import type { SettingState } from '@/_shared/design-system/model/SettingState';

interface SliderIconsHorizontalProps {
  title: string;
  text: string;
  value: number;
  min: number;
  max: number;
  step: number;
  /**
   * Goes to the title row only; the slider itself doesn't receive it.
   */
  state?: SettingState;
  onChange: (value: number) => void;
  /** The icons at the minimum and the maximum. */
  icons: readonly [ReactNode, ReactNode];
}

/** A slider with an icon at each end. */
export function SliderIconsHorizontal(props: SliderIconsHorizontalProps) {
  // What remains in scale is min, max and step, spread onto the slider. A prop added later would
  // end up there too, unless it's taken out here.
  const { title, text, value, state, onChange, icons, ...scale } = props;
  return (
    <Box
      gap={8}
      padding={16}
      backgroundColorKey="kuv_sem_color_surface_containerLow"
      borderRadiusKey="kuv_sem_border_radius_lg"
    >
      <ItemCore title={title} description={text} state={state} />
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        {icons[0]}
        <Box width="70%">
          <Slider.Horizontal
            {...scale}
            initialValues={[value]}
            variant="discrete"
            accessibilityLabel={title}
            onChange={(chosen) => onChange(chosen)}
          />
        </Box>
        {icons[1]}
      </Box>
    </Box>
  );
}
