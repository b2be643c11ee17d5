/*
 * Shows the reported probes as cards, or a picture with help if there are none. Two selectors
 * decide this together: the list of reported probes, and the obstacle, which overrules the list.
 * The connection is passed to the page frame separately, as an empty state with its own text.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useApplianceConnectionState } from '@/appliances/hooks/useApplianceConnectionState';
import { ProbeHelp } from '../../../cooking/guided/oven/ProbeHelp';
import { NO_PROBE } from '../../model/probeAtHand';
import { getProbeAtHand } from '../../state/getProbeAtHand';
import { getProbeStatusList } from '../../state/ovenFacts';
import { ProbePicture } from '../components/ProbePicture';
import { HobProbeCard } from './HobProbeCard';

/** The probes of the open oven. */
export function ProbeStatusScreen() {
  const heard = useAppSelector(getProbeStatusList);
  // The comparison is made inside the selector, so the hook's result is a boolean, and a new
  // object from `getProbeAtHand` doesn't by itself render the page again.
  const hasNone = useAppSelector((state) => getProbeAtHand(state).probeObstacle === NO_PROBE);
  // Both the content and the button below depend on this list. If two probes are reported but the
  // obstacle is NO_PROBE, the page shows the help and no secondary button.
  const probes = hasNone ? [] : heard;
  const { isConnected } = useApplianceConnectionState();
  const howToConnect = {
    label: translate('OV.PROBE_PAIRING.HOW_TO_CONNECT'),
    onPress: () => NavigationService.navigate('HowConnectProbe'),
  };
  return (
    <PageFrame
      title={translate('OVEN_MENU.PROBES')}
      status={isConnected ? undefined : 'empty'}
      emptyState={{ illustrationName: 'WIFI_UNAVAILABLE', description: translate('PROBE.OVEN.OFFLINE') }}
      buttons={probes.length > 0 ? { buttonSecondary: howToConnect } : undefined}
    >
      {probes.length === 0 ? (
        <>
          <ProbePicture asset="IMAGES.OV.PROBE_PAIRING.STEP_3" />
          <ProbeHelp obstacle={NO_PROBE} />
        </>
      ) : (
        <Box gap={12}>
          {probes.map((probe, place) => (
            <HobProbeCard key={probe.idProbe} probe={probe} number={place + 1} />
          ))}
        </Box>
      )}
    </PageFrame>
  );
}
