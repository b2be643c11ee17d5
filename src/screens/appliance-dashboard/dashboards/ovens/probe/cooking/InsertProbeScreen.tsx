/*
 * Shows two instructions on one screen and starts the cooking from the second. The plan comes with
 * the route and is passed on unchanged, while the probe is whichever appliance is active. The
 * checkbox is only local state until the start, whereas the switch for keeping the screen on
 * writes to the store at once.
 */
import { useState } from 'react';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Box } from '@/_shared/design-system/components/Box';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { CurrentStepIndicator } from '@/_shared/kuv-ui/components/search/CurrentStepIndicator';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { ProbePicture } from '../components/ProbePicture';
import { SwitchCard } from '../components/SwitchCard';
import { useKeepAwake } from '@/app/core/useKeepAwake';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useOpenProbeId } from '../components/useProbe';
import { HIDE_INSERT_PROBE_STEP } from '../model/promptKeys';
import { probeActions, probeSelectors } from '../state/accessoriesSlice';
import { startCooking } from '../state/cookings';

const InsertProbeStep = { INSERT_PROBE: 0, SCREEN_ON: 1 } as const;

/**
 * The step number is the index into this list, so the order has to match the numbers in
 * InsertProbeStep.
 */
const steps = [
  { asset: 'IMAGES.SP.INSERT', title: 'PROBE.INSERT.TITLE', description: 'PROBE.INSERT.DESCRIPTION' },
  { asset: 'IMAGES.SP.SCREEN_ON', title: 'PROBE.SCREEN_ON.TITLE', description: 'PROBE.SCREEN_ON.DESCRIPTION' },
] as const;

/** Two instructions before cooking, with a button that starts it. */
export function InsertProbeScreen() {
  const { plan } = useKuvRoute<'InsertProbe'>().params;
  const dispatch = useAppDispatch();
  const id = useOpenProbeId();
  // The switch sends the whole settings object back with only keepScreenOn replaced, so the other
  // settings of the probe survive.
  const settings = useAppSelector((state) => probeSelectors.getProbeSettingsOf(state, id));
  const [step, setStep] = useState<0 | 1>(InsertProbeStep.INSERT_PROBE);
  // Takes effect in start only. If the page is left before that, the instructions will still be
  // shown next time.
  const [isToBeHidden, setIsToBeHidden] = useState(false);
  useKeepAwake();

  // The dashboard is opened last, when the store already has the cooking and the request for the
  // security alert, which ProbeAlerts reads there.
  function start() {
    if (isToBeHidden) dispatch(popupsSlice.actions.hidePopup(HIDE_INSERT_PROBE_STEP));
    dispatch(startCooking(id, plan));
    dispatch(probeActions.setSecurityModal(true));
    showDashboard();
  }

  const isLast = step === InsertProbeStep.SCREEN_ON;
  const { asset, title, description } = steps[step];
  // Applies to the second step only, where going back leads to the first instruction. On the first
  // step the page is left as usual.
  useStepBack(isLast, () => setStep(InsertProbeStep.INSERT_PROBE));
  const next = { label: translate('GLOBALS.GENERAL.NEXT'), onPress: () => setStep(InsertProbeStep.SCREEN_ON) };
  return (
    <PageFrame
      title={translate('PROBE.BEFORE_COOKING')}
      buttons={{ buttonPrimary: isLast ? { label: translate('PROBE.START'), onPress: start } : next }}
    >
      <CurrentStepIndicator stepsNumber={steps.length} currentStepIndex={step} />
      <ProbePicture asset={asset} />
      <Box gap={8}>
        <SectionTitle variant="title_md">{translate(title)}</SectionTitle>
        <Typography variant="body_md_regular">{translate(description)}</Typography>
      </Box>
      {isLast && (
        <Box gap={8}>
          <SwitchCard
            cardText={translate('ACCESSORY.PROBE_DASHBOARD_MORE_MENU.KEEP_TITLE')}
            switchValue={settings.keepScreenOn}
            onValueChange={(keepScreenOn) =>
              dispatch(probeActions.setProbeSettings({ id, settings: { ...settings, keepScreenOn } }))
            }
          />
          <Checkbox
            label={translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN')}
            isSelected={isToBeHidden}
            onPress={setIsToBeHidden}
          />
        </Box>
      )}
    </PageFrame>
  );
}
