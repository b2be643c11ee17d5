/*
 * Shows the kettle's water temperature next to its target, in a `ControlBox` whose button starts
 * or stops the manual program. One value, `goal`, is shown, given to `usePlayStop`, sent as
 * `tempSel` and passed to the screen where another can be chosen. That screen hands its result
 * back through `onGoBack`, into the local choice.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { numberOf, temperatureText } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { nearestIn, offerOf } from '@/appliances/model/offers';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { GlyphMap } from '@/generated/icons/glyphs';
import { useReach } from '../../../components/useReach';
import { ControlBox } from './ControlBox';
import type { ControlsProps } from './model/ControlsProps';
import { smallAppliances } from './model/smallAppliances';
import { usePlayStop } from './usePlayStop';

const BOILING = 100;

/**
 * With `onPress` it's a button with a chevron and the test id `goal`, without it plain text. A
 * story waits for that id to disappear once the kettle heats.
 */
function Reading({ value, caption, onPress }: { value: string; caption: string; onPress?: () => void }) {
  return (
    <Box flexGrow={1} accessibilityRole={onPress && 'button'} onPress={onPress} testID={onPress && 'goal'}>
      <Box flexDirection="row" alignItems="center" gap={4}>
        <Typography variant="title_sm">{value}</Typography>
        {onPress && <IconMonochrome name="icon.common.chevron-right" size="xs" />}
      </Box>
      <Typography variant="body_sm_regular">{translate(caption)}</Typography>
    </Box>
  );
}

/** The water's measured and target temperature. */
export function KettleControls({ macAddress, isAtWork }: ControlsProps) {
  // Only the measured value depends on this: without a connection, the last one no longer tells
  // how hot the water is. The target stays visible.
  const isOffline = useReach() === 'OFFLINE';
  const current = useParameter('temp');
  // With `||`, so that a reported 0 becomes 100 too, which `??` would keep.
  const reported = numberOf(useParameter('tempSel')) || BOILING;
  const [chosen, setChosen] = useState<number>();
  const wish = chosen ?? reported;
  const offered = useAppSelector(getStartProgram)?.[smallAppliances.KT.manualProgram]?.parameters?.tempSel;
  // With 100 reported and 80 chosen, it's 100 while the kettle is at work. Before that, 80 is
  // matched with what the program offers, and kept as it is if `nearestIn` finds nothing.
  const goal = isAtWork ? reported : (nearestIn(offerOf(offered), wish) ?? wish);
  const { press, ...button } = usePlayStop({ macAddress, type: 'KT', isAtWork, goal });

  const chooseGoal = () =>
    NavigationService.navigate(Screen.SelectGoalTemperature, {
      header: 'AC.PROGRAM_DETAIL.TEMPERATURE',
      goalTemperatureKT: goal,
      onGoBack: setChosen,
    });
  return (
    <ControlBox {...button} isAtWork={isAtWork} onPress={() => press({ tempSel: goal })}>
      <IconMonochrome name={GlyphMap.thermometer} size="md" />
      <Reading value={temperatureText(isOffline ? undefined : current)} caption="KT.DASHBOARD.CURRENT" />
      <Reading value={temperatureText(goal)} caption="KT.DASHBOARD.GOAL" onPress={isAtWork ? undefined : chooseGoal} />
    </ControlBox>
  );
}
