import { useEffect, useEffectEvent } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useTutorialDone } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { useProgramToDelay } from '../delayed-start/useProgramToDelay';
import { EcoDelaySuggestion } from './components/EcoDelaySuggestion';
import { useEcoDelayConfig } from './useEcoDelayConfig';

/** A program with its next cheap start. If the service isn't set up yet, its introduction is shown first. */
export function EcoDelayStartDetailScreen() {
  const { params } = useKuvRoute<'EcoDelayStartDetail'>();
  const { toDelay, withoutProgram } = useProgramToDelay(params);
  const { ecoDelayConfig, withoutConfig } = useEcoDelayConfig();

  const isKnown = useTutorialDone(TutorialTypeKeys.EcoDelayWalkthrough);
  const introduce = useEffectEvent(() => {
    if (!isKnown) NavigationService.navigate('EcoDelayWalkthrough');
  });
  useEffect(() => introduce(), []);

  if (toDelay && ecoDelayConfig)
    return <EcoDelaySuggestion toDelay={toDelay} params={params} hours={ecoDelayConfig.hours} />;
  return (
    <PageFrame
      title={translate('DW.PROGRAM_SCHEDULE.ECO_DELAY_START')}
      {...(toDelay ? withoutConfig : withoutProgram)}
    />
  );
}
