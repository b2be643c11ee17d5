/*
 * Walks through the tutorial, the choice of a tariff plan and the week grid, then saves plan and
 * hours as an active configuration. The step, the plan and the hours live in this component, and
 * picking a plan fills the grid with hours that the user can still edit. Once saved, the
 * confirmation shows, and closing it leaves the page.
 */
import { useState } from 'react';
import { useBackSteps, useLeaveGuard } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { useLeaveQuestion } from '@/_shared/blocks/draft-page/useLeaveQuestion';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { CurrentStepIndicator } from '@/_shared/kuv-ui/components/search/CurrentStepIndicator';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useTutorials } from '@/app/frame/tutorials/useTutorials';
import { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';
import { ConfigurationStep } from './components/ConfigurationStep';
import { SavedConfirmation } from './components/SavedConfirmation';
import { SelectTariffPlan } from './components/SelectTariffPlan';
import { TutorialStep } from './components/TutorialStep';
import { EcoDelaySteps, type EcoDelayTariffPlans } from './model/vocabulary';
import { hasHours, suggestedHours, type WeekHours } from './model/weekHours';
import { useEcoDelaySave } from './useEcoDelaySave';

const { TUTORIAL, SELECT_PLAN, CONFIGURE } = EcoDelaySteps;

/** Sets eco delay start up: what it does, the tariff, the hours. */
export function EcoDelayConfigurationScreen() {
  const { scheduleParams } = useKuvRoute<'EcoDelayConfiguration'>().params;
  const { completeTutorial } = useTutorials();
  const { save, isSaving, isSaved, closeModal } = useEcoDelaySave();
  const [step, setStep] = useState<number>(TUTORIAL);
  const [plan, setPlan] = useState<EcoDelayTariffPlans>();
  const [hours, setHours] = useState<WeekHours>({});

  const { ask, question } = useLeaveQuestion();
  // The number of steps that back can undo inside the page: 0 on the tutorial, 1 on the plans, 2
  // on the hours. After saving it's 0, so back no longer leads into a finished setup.
  const steps = isSaved ? 0 : step - TUTORIAL;
  useBackSteps(steps);
  // The guard is on from the first chosen plan until the save. Stepping back keeps the plan, so it
  // stays on there too.
  useLeaveGuard(!!plan && !isSaved, ask, { back: steps ? () => setStep(step - 1) : undefined });

  // The step changes at once, without waiting for the tutorial to be marked as complete. The
  // detail page checks the same key before it opens the walkthrough.
  function leaveTutorial() {
    void completeTutorial(TutorialTypeKeys.EcoDelayWalkthrough);
    setStep(SELECT_PLAN);
  }
  function selectPlan(selected: EcoDelayTariffPlans) {
    // Hours edited by hand survive going back and picking the same plan again. A different plan
    // replaces them with its own suggestion.
    if (selected !== plan) setHours(suggestedHours[selected]);
    setPlan(selected);
    setStep(CONFIGURE);
  }
  function finish() {
    // Replacing this page keeps back on the detail page from returning to the finished setup.
    if (scheduleParams) NavigationService.replace('EcoDelayStartDetail', scheduleParams);
    else NavigationService.goBack();
    closeModal();
  }

  const next = { label: translate('GLOBALS.GENERAL.CONTINUE'), onPress: leaveTutorial };
  const saving = {
    label: translate('BLOCKS.DRAFT.SAVE'),
    isDisabled: !hasHours(hours),
    disabledReason: translate('DW.ECODELAYSTART.HOURS.NONE'),
    isLoading: isSaving,
    onPress: () => save({ isActive: true, plan, hours }),
    testID: 'save',
  };
  return (
    <PageFrame
      title={translate('DW.PROGRAM_SCHEDULE.ECO_DELAY_START')}
      isScrollable={step !== CONFIGURE}
      buttons={step === SELECT_PLAN ? undefined : { buttonPrimary: step === TUTORIAL ? next : saving }}
    >
      <CurrentStepIndicator stepsNumber={Object.keys(EcoDelaySteps).length} currentStepIndex={step} />
      {step === TUTORIAL && <TutorialStep />}
      {step === SELECT_PLAN && <SelectTariffPlan onSelect={selectPlan} />}
      {step === CONFIGURE && <ConfigurationStep value={hours} onChange={setHours} />}
      <SavedConfirmation isVisible={isSaved} isActive onClose={finish} />
      {question}
    </PageFrame>
  );
}
