/*
 * Resolves the program to delay and the eco delay configuration, and shows the suggestion once
 * both are there. Until then the page frame takes its props from whichever is missing, the program
 * first. A service that needs setting up sends the user to the configuration page along with these
 * params, with which that page comes back here after saving.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useTutorialDone } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { useProgramToDelay } from '../delayed-start/useProgramToDelay';
import { EcoDelaySuggestion } from './components/EcoDelaySuggestion';
import { useEcoDelayConfig } from './useEcoDelayConfig';

/** A program with its next cheap start. A service that isn't set up yet is set up first. */
export function EcoDelayStartDetailScreen() {
  const { params } = useKuvRoute<'EcoDelayStartDetail'>();
  const { toDelay, withoutProgram } = useProgramToDelay(params);
  const { ecoDelayConfig, needsSettingUp, withoutConfig } = useEcoDelayConfig();

  const isFocused = useIsFocused();
  useEffect(() => {
    // Only the focused page redirects, so that one lying under another page doesn't replace what
    // the user is looking at.
    if (needsSettingUp && isFocused)
      NavigationService.replace(Screen.EcoDelayConfiguration, { scheduleParams: params });
  }, [needsSettingUp, isFocused, params]);

  const isReady = !!ecoDelayConfig && !needsSettingUp;
  const isKnown = useTutorialDone(TutorialTypeKeys.EcoDelayWalkthrough);
  // The effect event reads the latest values without making them dependencies. The walkthrough
  // therefore opens when isReady turns true, and not again when focus returns from it.
  const introduce = useEffectEvent(() => {
    if (!isKnown && isFocused) NavigationService.navigate('EcoDelayWalkthrough');
  });
  useEffect(() => {
    if (isReady) introduce();
  }, [isReady]);

  if (toDelay && isReady) return <EcoDelaySuggestion toDelay={toDelay} params={params} hours={ecoDelayConfig.hours} />;
  return (
    <PageFrame
      title={translate('DW.PROGRAM_SCHEDULE.ECO_DELAY_START')}
      {...(toDelay ? withoutConfig : withoutProgram)}
    />
  );
}
