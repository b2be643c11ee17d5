/*
 * Draws the top of the probe's page: picture, status text, current temperature and battery. The
 * probe's look supplies both the text and the state, and that state goes to the frame and the
 * picture alike, so the two agree. The temperature is converted to the probe's scale here, and
 * without a reading no figure is passed.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { getIconBattery } from '../components/getIconBattery';
import { ProbeProgressImage } from '../components/ProbeProgressImage';
import { useBatteryLevel, useProbeLook, useScale, useTemperature } from '../components/useProbe';
import { reachedDegreesIn, typeDegrees } from '../model/temperatures';

export function ProbeDashboardHeader({ id }: { id: string }) {
  const { text, state } = useProbeLook(id);
  const scale = useScale(id);
  const temperature = useTemperature(id);
  const batteryLevel = useBatteryLevel(id);
  // Formatted even when the level is unknown, but shown only for a known level on a probe that
  // isn't offline. A level of 0 is shown too, as the check below is against undefined.
  const battery = withUnit(batteryLevel, '%');
  return (
    <ApplianceHero
      type="SP"
      state={state}
      drawing={<ProbeProgressImage id={id} state={state} />}
      status={translate(text)}
      figure={
        temperature === undefined ? undefined : withUnit(reachedDegreesIn(scale, temperature), typeDegrees[scale])
      }
    >
      {batteryLevel !== undefined && state !== 'offline' && (
        <Box position="absolute" top={12} right={16} flexDirection="row" alignItems="center" gap={4}>
          {getIconBattery(batteryLevel, 24, 24)}
          <Typography variant="body_sm_bold" accessibilityLabel={`${translate('PROBE.BATTERY')}: ${battery}`}>
            {battery}
          </Typography>
        </Box>
      )}
    </ApplianceHero>
  );
}
