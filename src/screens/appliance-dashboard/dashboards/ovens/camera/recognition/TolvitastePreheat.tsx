/*
 * Shows the preheating step while the store says that the oven preheats for a recognition, and
 * moves on when the food is in and no program runs any more. "Next" only records that the food is
 * inside and sends the stop; the change of page follows from the status that the oven reports
 * later. Without a preheating phase the page is either loading or tells that nothing is
 * preheating. The popups are rendered beside both variants, so a lost connection is reported in
 * either.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useWhen } from '@/app/core/useWhen';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useIsSending } from '@/appliances/hooks/useIsSending';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useMustWait } from '@/appliances/hooks/useMustWait';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSendCommand } from '@/appliances/hooks/useSendCommand';
import { activeApplianceStatus } from '@/appliances/state/activeAppliance';
import { ReachNotes } from '@/screens/appliance-dashboard/components/ReachNotes';
import { useOutOfReachReason } from '@/screens/appliance-dashboard/components/useOutOfReachReason';
import { hasProgram } from '../../dashboard/model/runningCommand';
import { getPreheatAnalyzingContent, PreheatPhase } from '../model/getPreheatAnalyzingContent';
import { StepPage } from './StepPage';
import { useTolvitasteData } from './useTolvitasteData';
import { useTolvitastePopups } from './useTolvitastePopups';

/**
 * Preheats the oven, and waits until the food is inside. The preheating is stopped before the recognition, so that the
 * oven accepts the dish's program.
 */
export function TolvitastePreheat() {
  const macAddress = useMacAddress();
  const { preheatPhase } = useTolvitasteData();
  const phase = useAppSelector(activeApplianceStatus);
  // "Next" is a stop: nothing else may be in its way, and it can be pressed again if the oven doesn't obey.
  const obstacle = useOutOfReachReason();
  const temperature = useParameter('temp');
  const isChanging = phase === 'STARTING_PROGRAM' || phase === 'ENDING_PROGRAM';
  // Covers the gap after usePreheat has opened this page but before the oven reports the program:
  // there is no phase yet, and the page should load instead of claiming that nothing preheats.
  const isWaiting = useIsSending() || isChanging;
  const mustWait = useMustWait();
  const send = useSendCommand();
  const popups = useTolvitastePopups({ isRecognising: true });
  const [isFoodIn, setIsFoodIn] = useState(false);

  // Both conditions matter: a program that ends without "Next" must not start the recognition, and
  // after "Next" the oven may still be busy for a while.
  const isFree = isFoodIn && !hasProgram(phase);
  // Replaces this page, so that going back from the recognition doesn't return to a preheating
  // that is over.
  useWhen(isFree, () => NavigationService.replace('TolvitasteRecognition'));

  // The flag stays set if the stop fails. Pressing again then just sends another stop, and the
  // page moves on as soon as the program is gone.
  function goOn() {
    setIsFoodIn(true);
    send('stopProgram');
  }

  const emptyState = {
    illustrationName: 'NO_DISHES',
    title: translate('OV.TOLVITASTE.NOT_PREHEATING'),
    description: translate('OV.TOLVITASTE.NOT_PREHEATING_DESCRIPTION'),
    button: { label: translate('GLOBALS.GENERAL.BACK'), onPress: NavigationService.goBack },
  } as const;
  const isStopping = mustWait('stopProgram');
  // Used only in the ENDED phase. While the oven is still heating up, the step's button leads to
  // the dashboard instead, and the program continues.
  const next = { onPress: goOn, isLoading: isStopping, isDisabled: !!obstacle, disabledReason: obstacle };

  return (
    <>
      {preheatPhase ? (
        <StepPage
          content={getPreheatAnalyzingContent(preheatPhase)}
          button={preheatPhase === PreheatPhase.ENDED ? next : { onPress: showDashboard }}
        >
          <Typography variant="title_lg">{temperatureText(temperature)}</Typography>
          <Box alignSelf="stretch" marginTop={16}>
            <ReachNotes macAddress={macAddress} />
          </Box>
        </StepPage>
      ) : (
        <PageFrame
          title={translate('OV.TOLVITASTE.TITLE')}
          status={isWaiting || isFree ? 'loading' : 'empty'}
          emptyState={emptyState}
        />
      )}
      {popups}
    </>
  );
}
