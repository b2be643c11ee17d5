/*
 * Lets the user choose the extraction level with one segment per allowed value. Choosing a level
 * also switches on a hood that is off, in the same command. It renders nothing if the hood has no
 * windSpeed setting.
 */
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Box } from '@/_shared/design-system/components/Box';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { valuesOf } from '../../../model/applianceSettings';
import { levelText } from '../model/levelText';
import { HoodRowTexts } from './HoodRowTexts';
import { useHoodControl } from './useHoodControl';
import type { Lock } from './useHoodLocks';
import { useSpeed } from './useSpeed';

/** A button for each level. */
export function HoodControlAirExtraction({ disabled, onDisablePress }: Lock) {
  const { definition, value, state, choose } = useHoodControl('windSpeed');
  const reported = useSpeed();
  const isSwitchedOff = useParameter('onOffStatus') === '0';
  if (!definition) return null;

  // While a change is waiting the chosen level is shown, so the segment doesn't jump back to the
  // old one. Afterwards the reported speed counts again.
  const speed = state === 'waiting' ? value : reported;
  const title = translate('HO.DASHBOARD.AIR_EXTRACTION_TITLE');
  const off = translate('HO.DASHBOARD.RGB_OFF');
  // With the hood off, level 3 is sent together with onOffStatus 1. Level 0, or a hood that is
  // already on, gives null there.
  const chooseLevel = (level: string) => choose(level, { onOffStatus: isSwitchedOff && level !== '0' ? '1' : null });

  return (
    <Box gap={12} padding={16} paddingTop={12} testID="extraction">
      <HoodRowTexts
        icon="icon.cross.wind"
        title={title}
        description={speed === '0' ? off : levelText(speed)}
        disabled={disabled}
        state={state}
      />
      <Box opacity={disabled ? 0.5 : 1}>
        <SegmentedControl
          accessibilityLabel={title}
          segments={valuesOf(definition).values.map((level) => ({ value: `${level}`, label: `${level || off}` }))}
          value={speed ?? ''}
          onChange={(level) => (disabled ? onDisablePress?.() : chooseLevel(level))}
        />
      </Box>
    </Box>
  );
}
