/*
 * Shows the picture and the help for a missing probe on a page of its own. The obstacle is fixed,
 * so the content doesn't depend on what the oven reports.
 */
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { ProbeHelp } from '../../../cooking/guided/oven/ProbeHelp';
import { NO_PROBE } from '../../model/probeAtHand';
import { ProbePicture } from '../components/ProbePicture';

export function ProbeTroubleshootingScreen() {
  // Controls only the extra button that leads to the connection guide, not the page or its help.
  // Left out, it counts as false.
  const { isVisible } = useKuvRoute<'ProbeTroubleshooting'>().params;
  const howToPair = {
    label: translate('OV.PROBE_PAIRING.HOW_TO_PAIR_THE_PROBE'),
    onPress: () => NavigationService.navigate('HowConnectProbe'),
  };
  return (
    <PageFrame
      title={translate('PROBE.TITLE')}
      buttons={{
        buttonPrimary: {
          label: translate('GLOBALS.GENERAL.GOT_IT'),
          testID: 'Ok',
          onPress: NavigationService.goBack,
        },
        buttonGhost: isVisible ? howToPair : undefined,
      }}
    >
      <ProbePicture asset="IMAGES.OV.PROBE_PAIRING.STEP_3" />
      <ProbeHelp obstacle={NO_PROBE} />
    </PageFrame>
  );
}
