/*
 * Draws the power button with an explanation below it. It holds no state: while the caller sets
 * turnOnPulseLoader, the button pulses and is disabled, which prevents a second tap before the
 * first has taken effect.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Pulse } from '@/_shared/design-system/components/layout/Pulse';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

interface PowerOnButtonProps {
  turnOnAppliance: () => void;
  /** Shows an animation while the heat pump is being switched on. */
  turnOnPulseLoader: boolean;
}

export function PowerOnButton({ turnOnAppliance, turnOnPulseLoader }: PowerOnButtonProps) {
  const button = (
    <Button.Power
      onPress={turnOnAppliance}
      isDisabled={turnOnPulseLoader}
      accessibilityLabel={translate('ATW.DASHBOARD.TURN_ON')}
    />
  );
  // The explanation turns transparent instead of being removed, so it keeps its space and the
  // button doesn't move when the pulse starts.
  return (
    <Box gap={12} alignItems="center">
      {turnOnPulseLoader ? <Pulse>{button}</Pulse> : button}
      <Box opacity={turnOnPulseLoader ? 0 : 1}>
        <Typography variant="body_md_regular" textAlign="center">
          {translate('ATW.DASHBOARD.OFF_DESCRIPTION')}
        </Typography>
      </Box>
      <Shield />
    </Box>
  );
}
