import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Slider } from '@/_shared/design-system/components/sliders/Slider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf, temperatureText } from '@/app/core/units';
import { demoSlice } from '@/appliances/state/demoSlice';
import { RoomMode } from '../model/roomMode';
import { useTemperatureRange } from '../schedules/useTemperatureRange';

interface TemperatureSliderProps {
  /** The name of the parameter to set. */
  name: string;
  mode: RoomMode;
  value: string | undefined;
  /** Shown below the large value. */
  caption?: string;
  onRelease: (value: string) => void;
}

/** The slider for a place's target temperature. In the demo it only shows a message that it can't be changed. */
export function TemperatureSlider({ name, mode, value, caption, onRelease }: TemperatureSliderProps) {
  const dispatch = useAppDispatch();
  const { colors } = useDesignSystem().semanticTkn;
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const { min, max, step } = useTemperatureRange(name);
  /** While the slider is being dragged. An interrupted drag ends at the old value. */
  const [moved, setMoved] = useState<number>();
  const [refusals, setRefusals] = useState(0);

  function release(chosen: number) {
    setMoved(undefined);
    // A new `key` resets the slider to its old value.
    if (isDemo) setRefusals(refusals + 1);
    else onRelease(String(chosen));
  }
  return (
    <Box alignItems="center" gap={24}>
      <Box alignItems="center" gap={4}>
        <Typography variant="title_lg" testID="set-temperature">
          {temperatureText(moved ?? value)}
        </Typography>
        {!!caption && (
          <Typography variant="body_md_regular" color={colors.kuv_sem_color_onSurface_secondary}>
            {caption}
          </Typography>
        )}
      </Box>
      <Slider.Vertical
        key={refusals}
        min={min}
        max={max}
        stepSize={step}
        initialVal={numberOf(value) || min}
        backgroundColor={
          mode === RoomMode.COOL
            ? colors.kuv_sem_color_temperature_coolContainer
            : colors.kuv_sem_color_temperature_warmContainer
        }
        onPanResponderGrant={() => isDemo && dispatch(demoSlice.actions.setShowToast(true))}
        onPanResponderMove={(next) => !isDemo && setMoved(next === numberOf(value) ? undefined : next)}
        onChange={release}
        valueText={(shown) => temperatureText(shown)}
        accessibilityLabel={translate('GLOBALS.GENERAL.TEMPERATURE')}
      />
    </Box>
  );
}
