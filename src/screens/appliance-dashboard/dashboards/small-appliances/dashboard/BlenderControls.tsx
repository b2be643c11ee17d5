/*
 * Draws the speed stepper of the blender's manual program in a `ControlBox`, whose button starts
 * or stops it. The speed that the user picks stays in local state and is handed to `press` as
 * `speedLevel`. While a program is there, the stepper is locked and shows the reported speed
 * instead.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { rangeOf } from '@/appliances/model/offers';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { ControlBox } from './ControlBox';
import type { ControlsProps } from './model/ControlsProps';
import { smallAppliances } from './model/smallAppliances';
import { usePlayStop } from './usePlayStop';

const USUAL_SPEEDS = { min: 1, max: 9, step: 1 };

/** Sets the blender's speed. */
export function BlenderControls({ macAddress, isAtWork }: ControlsProps) {
  const reported = numberOf(useParameter('speedLevel'));
  const speed = useAppSelector(getStartProgram)?.[smallAppliances.BL.manualProgram]?.parameters?.speedLevel;
  const [chosen, setChosen] = useState<number>();
  // The user's choice comes first, then the program's default, then 1. As `chosen` stays undefined
  // until the stepper is used, a default that arrives late still counts: 1 becomes 4 if that's the
  // default.
  const wish = chosen ?? numberOf(speed?.defaultValue) ?? 1;
  const { min, max, step } = rangeOf(USUAL_SPEEDS, speed);
  const { press, ...button } = usePlayStop({ macAddress, type: 'BL', isAtWork });
  return (
    <ControlBox {...button} isAtWork={isAtWork} onPress={() => press({ speedLevel: wish })}>
      {/* The stepper has a padding of its own. */}
      <Box flexGrow={1} marginLeft={-16} marginRight={-16}>
        <Item.Stepper
          title={translate('SMALL_PROGRAM.SPEED')}
          value={isAtWork ? reported : wish}
          min={min}
          max={max}
          step={step}
          onChange={setChosen}
          isDisabled={isAtWork}
          disabledReason={translate('COOKING_START.BUSY')}
        />
      </Box>
    </ControlBox>
  );
}
