/*
 * Proposes the targets for the dish chosen in the guided cooking and starts it. The choices come
 * from the recipes state, the temperatures from the suggested cycle or else from the app's
 * cookbook, and a change by the person goes before both. Each target is a row that opens the
 * temperature page, which hands the new goal back through a callback. All targets are kept in °C
 * and converted only for display.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { guidedAnswer } from '@/services/clients/guided/guidedAnswer';
import { SpecialProgramCard } from '../../../cooking/guided/proposal/SpecialProgramCard';
import { cookingTypesListStandAloneProbe } from '../../../cooking/model/guidedCookingConstants';
import { cookingRequestsSlice } from '../../../cooking/state/cookingRequestsSlice';
import { recipesSlice } from '../../../cooking/state/recipesSlice';
import { ProbeCookingControl } from '../components/ProbeCookingControl';
import { useCooking, useOpenProbeId, useProbeWatch, useScale, useTemperature } from '../components/useProbe';
import { dishTitle, guidedName } from '../model/cookingReport';
import { hasCookingLevel } from '../model/hasCookingLevel';
import { guidedPlan } from '../model/plans';
import { degreesIn, reachedDegreesIn } from '../model/temperatures';
import { StepCounterWithText } from '../../../cooking/cards/StepCounterWithText';
import { probeActions } from '../state/accessoriesSlice';
import { startCooking } from '../state/cookings';
import { useStartObstacle } from './useStartObstacle';

const { resetGuidedCookingOptions, retrieveGuidedCooking, storeGuidedCooking } = recipesSlice.actions;

interface TargetStep {
  /** Text keys. */
  description: string;
  /**
   * Also the header of the temperature page and the key of the row, so it has to differ between
   * the steps.
   */
  card: string;
  /**
   * In °C, whatever scale the probe is set to.
   */
  target: number;
  /**
   * Receives the goal in °C from the temperature page.
   */
  action: (goal: number) => void;
}

/** `number` is undefined if there is only one step. */
function TargetRow({ id, step, number }: { id: string; step: TargetStep; number?: number }) {
  const { description, card, target, action } = step;
  const scale = useScale(id);
  const temperature = useTemperature(id);
  const shared = { isCooking: !!useCooking(id), isFahrenheit: scale === 'fahrenheit' };
  // With onGoBack set, the temperature page calls it instead of storing a goal or changing the
  // running cooking. The temperature given here also goes before the target of a running cooking
  // as the start value of the wheel.
  const wish = {
    fromGoalTemperature: true,
    probeStandAlone: true,
    temperature: target,
    header: card,
    onGoBack: action,
  };
  return (
    <Box gap={12}>
      {!!number && <StepCounterWithText index={number} text={translate(description)} />}
      <ProbeCookingControl
        {...shared}
        probeGuidedCook
        customText={number ? card : 'ACCESSORY.REPORT_COOKING.TARGET_TEMP'}
        currentTemp={temperature === undefined ? undefined : reachedDegreesIn(scale, temperature)}
        goalTemp={String(degreesIn(scale, target))}
        onGoalTempPress={() => NavigationService.navigate('SelectGoalTemperature', { ...shared, ...wish })}
      />
    </Box>
  );
}

/** The last step of a guided cooking: the proposed target temperatures, which can be changed, and the start. */
export function ProbeGuidedSuggestedProgramScreen() {
  const dispatch = useAppDispatch();
  const id = useOpenProbeId();
  const guidedCooking = useAppSelector(recipesSlice.selectors.guidedCookingSelector);
  const isLoading = useAppSelector(recipesSlice.selectors.guidedCookingLoading);
  const request = useAppSelector((state) => cookingRequestsSlice.selectors.getRequestState(state, 'guidedCooking'));
  const { obstacle, needsCharging } = useStartObstacle(id);
  // A running cooking doesn't block the start; it only changes the button's label to say that this
  // one starts instead.
  const isCooking = !!useCooking(id);
  // Undefined until the person changes a target. A proposal that arrives after the first render
  // therefore still shows, which it wouldn't if it were the initial state.
  const [changedFirst, setFirst] = useState<number>();
  const [changedFinal, setFinal] = useState<number>();
  useProbeWatch();

  // There may be no guided cooking for the probe yet, so the choices and their fields need
  // defaults.
  const { selectedOptions: choices = {}, suggestedCycle } = guidedCooking.SP ?? {};
  const { foodCategory: category = '', subCategory, cookingMode = '', cookingLevel } = choices;
  const dish = { category, cookingMode, food: subCategory, cookingLevel: cookingLevel || undefined };
  // The app's own cookbook also has the temperatures.
  const cycle = suggestedCycle?.temperature
    ? suggestedCycle
    : guidedAnswer({ ...choices, applianceType: 'SP' }).suggestedCycle;
  // Zero stands for a missing target. The filter below drops such steps, and the status depends on
  // the final one.
  const first = changedFirst ?? cycle?.firstTemperature ?? 0;
  const final = changedFinal ?? cycle?.temperature ?? 0;
  // With targets 0 and 63, one row is left, which gets no number and the general target text. With
  // 50 and 63 there are two rows, numbered 1 and 2.
  const steps: TargetStep[] = [
    {
      description: 'ACCESSORY.GUIDED_COOK.STEP_1',
      card: 'ACCESSORY.GUIDED_COOK.STEP_1_CARD',
      target: first,
      action: setFirst,
    },
    {
      description: 'ACCESSORY.GUIDED_COOK.STEP_2',
      card: 'ACCESSORY.GUIDED_COOK.STEP_2_CARD',
      target: final,
      action: setFinal,
    },
  ].filter(({ target }) => target > 0);

  // The plan is built from the values of this render, and the guided choices are cleared once the
  // cooking has been started with them.
  function start() {
    dispatch(startCooking(id, guidedPlan(dish, final, first)));
    dispatch(probeActions.setSecurity250DegreeModal(true));
    dispatch(resetGuidedCookingOptions());
    showDashboard();
  }

  // Takes back the latest choices before leaving: the cooking level in any case, the mode only if
  // the food has no levels. It also serves the button of the empty state.
  function goBack() {
    const mode = hasCookingLevel(subCategory) ? cookingMode : '';
    const selectedOptions = { ...choices, probe: true, cookingLevel: '', cookingMode: mode };
    dispatch(storeGuidedCooking({ ...guidedCooking, SP: { ...guidedCooking.SP, selectedOptions } }));
    NavigationService.goBack();
  }

  // The first target must be below the final one: 50 and 63 pass, 63 and 63 don't. A single target
  // passes too, as the missing first one counts as 0. A battery that needs charging is named
  // before a wrong order.
  const own = needsCharging ? 'PROBE.ALERT.CHARGE' : first >= final ? 'PROBE.GUIDED.ORDER' : undefined;
  // The obstacle is already translated, while the page's own reason is still a text key. The
  // obstacle goes first, since without a signal or with a fault the other reasons don't matter.
  const disabledReason = obstacle ?? (own && translate(own));
  // A final target is enough to show the page, even if the request failed, because the cookbook
  // may have supplied it. Failed and empty are told apart only when there is no target, and
  // loading goes before everything.
  const status = isLoading ? 'loading' : final > 0 ? undefined : request === 'failed' ? 'failed' : 'empty';
  const label = translate(isCooking ? 'PROBE.GUIDED.START_INSTEAD' : 'PROBE.START');
  return (
    <PageFrame
      title={translate('PROBE.GUIDED_COOKING')}
      subtitle={status ? undefined : translate('PROBE.GUIDED.SUBTITLE')}
      onBack={goBack}
      status={status}
      onRetry={() => dispatch(retrieveGuidedCooking({ ...choices, applianceType: 'SP' }))}
      emptyState={{
        illustrationName: 'NO_DISHES',
        description: translate('PROBE.GUIDED.NONE'),
        button: { label: translate('IH.SPECIAL_PROGRAMS.NO_RESUL_BUTTON'), onPress: goBack },
      }}
      buttons={
        status ? undefined : { buttonPrimary: { label, onPress: start, isDisabled: !!disabledReason, disabledReason } }
      }
    >
      <SpecialProgramCard
        title={dishTitle(dish)}
        subtitle={guidedName(cookingMode)}
        picture={cookingTypesListStandAloneProbe.find(({ label: name }) => name === category)?.svgElement}
      />
      {steps.map((step, place) => (
        <TargetRow key={step.card} id={id} step={step} number={steps.length > 1 ? place + 1 : undefined} />
      ))}
    </PageFrame>
  );
}
