/*
 * Chooses the help by the obstacle's text key and the kind of oven: a plain warning, steps for a
 * wireless probe, or a hint to plug in a wired one.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { NO_PROBE } from '../../../ovens/model/probeAtHand';
import { ProbeTroubleshootingSteps } from '../../../ovens/probe/help/ProbeTroubleshootingSteps';
import { getSupportsWiredProbe } from '../../../ovens/state/ovenFacts';

/** Explains how to fix a probe that can't be used. */
export function ProbeHelp({ obstacle }: { obstacle: string }) {
  // The hook must stay above the early returns, as React needs the same hooks on every render.
  const isWired = useAppSelector(getSupportsWiredProbe);
  // Obstacles other than a missing probe, such as a drained one, need only their own text. The
  // kind of probe matters just for the remaining case.
  if (obstacle !== NO_PROBE) return <InfoBox.Standalone type="warning" description={translate(obstacle)} />;
  if (!isWired) return <ProbeTroubleshootingSteps />;
  return (
    <Box gap={8}>
      <InfoBox.Standalone type="warning" title={translate(NO_PROBE)} description={translate('GUIDED.PLUG_PROBE')} />
      <LinkButton
        label={translate('OV.PROBE_PAIRING.HOW_TO_CONNECT')}
        onPress={() => NavigationService.navigate(Screen.HowConnectProbe)}
      />
    </Box>
  );
}
