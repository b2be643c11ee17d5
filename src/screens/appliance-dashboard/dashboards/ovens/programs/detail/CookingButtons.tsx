/*
 * Draws the foot of a cooking page, with a small button on the left and the wide main button
 * filling the rest of the row. The small one schedules the program when the caller passed
 * `onSchedule` and the program's `delayTime` allows it, and otherwise goes back. The component
 * keeps no state, so presses go straight to the callbacks or to the navigation.
 */
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { Box } from '@/_shared/design-system/components/Box';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { GlyphMap } from '@/generated/icons/glyphs';
import { checkSchedulableProgram } from '@/programs/model/schedulable';
import { GuidedFoot } from '../../../cooking/guided/step/GuidedFoot';

interface CookingButtonsProps {
  /** The text key of the main button. */
  label?: string;
  onStart: () => void;
  /** Without it, or if the program can't be delayed, a back button is shown instead. */
  onSchedule?: () => void;
  program: CommandDefinition | undefined;
  /** Why both buttons are disabled. */
  obstacle?: string;
  /** What to see to before the start. */
  caution?: string;
  isStarting: boolean;
}

export function CookingButtons({
  label = 'OV.COMMON.START',
  onStart,
  onSchedule,
  program,
  caution,
  ...state
}: CookingButtonsProps) {
  // Without a program or a `delayTime` parameter the check receives undefined instead of throwing.
  const canWait = checkSchedulableProgram(program?.parameters?.delayTime?.typology);
  // Spread into the schedule and start buttons, but not into the back button, so the page can
  // still be left while an obstacle holds. An empty text counts as no obstacle.
  const blocked = { isDisabled: !!state.obstacle, disabledReason: state.obstacle };
  return (
    <GuidedFoot caution={caution}>
      {onSchedule && canWait ? (
        <IconButton
          {...blocked}
          variant="secondary"
          iconMonochromeName={GlyphMap['time-schedule']}
          accessibilityLabel={translate('GLOBALS.GENERAL.SCHEDULE')}
          onPress={onSchedule}
          testID="Schedule"
        />
      ) : (
        <IconButton
          variant="secondary"
          iconMonochromeName={GlyphMap['arrow-left']}
          accessibilityLabel={translate('GLOBALS.GENERAL.CANCEL')}
          onPress={NavigationService.goBack}
        />
      )}
      <Box flex={1}>
        <ActionButton
          {...blocked}
          label={translate(label)}
          iconMonochromeName={GlyphMap.play}
          isLoading={state.isStarting}
          isFullWidth
          onPress={onStart}
          testID="Start"
        />
      </Box>
    </GuidedFoot>
  );
}
