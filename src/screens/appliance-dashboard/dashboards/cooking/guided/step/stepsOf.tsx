/*
 * Turns the description of a step into a screen. Step gets the answers and the submit from
 * useStep, derives the choices and the page's status, and passes them to GuidedPage. A card in a
 * grid submits at once through goOn, while a card in rows only calls change and leaves the submit
 * to the next button. Gate is rendered around Step, so the hooks of Step don't run before Gate
 * renders its children.
 */
import { Fragment } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import type { RouteName } from '@/app/core/Routes';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useRequestStatus } from '../../lists/useRequestStatus';
import { Choices } from './Choices';
import { GuidedPage } from './GuidedPage';
import { askService } from './guidedRecord';
import type { GuidedFlow, GuidedStep } from './GuidedStep';
import { useStep } from './useStep';

interface StepProps<Facts, Name extends RouteName> {
  flow: GuidedFlow<Facts>;
  step: GuidedStep<Facts, Name>;
}

function Step<Facts, Name extends RouteName>({ flow, step }: StepProps<Facts, Name>) {
  const { title, field, needs, Body } = step;
  const dispatch = useAppDispatch();
  const { moment, isLocked, obstacle, change, goOn } = useStep(flow, step);
  const request = useRequestStatus('guidedCooking');

  const choices = step.choices?.(moment);
  const isGrid = step.layout === 'grid';
  // Only an explicit false hides the mark; a step without marksChoice shows its current answer.
  const selected = step.marksChoice?.(moment) === false ? undefined : moment.chosen[field];
  // The request's status matters only to a step that reads the response, and only until the entry
  // has cookingLevels.
  const awaited = step.readsAnswer && !moment.entry.cookingLevels ? request : undefined;
  // The page can't be answered if the required earlier answer is missing, or if the list of
  // choices is empty with nothing awaited. Undefined choices don't count as empty, since a step
  // can consist of a Body alone.
  const isAdrift = (needs && moment.chosen[needs] === undefined) || (!awaited && choices?.length === 0);

  return (
    <GuidedPage
      flow={flow}
      subtitle={step.subtitle?.(moment)}
      progress={step.progress(moment)}
      title={translate(typeof title === 'string' ? title : title(moment))}
      description={step.description && translate(step.description)}
      status={isAdrift ? 'empty' : (awaited ?? (isGrid && isLocked ? 'loading' : undefined))}
      onRetry={() => dispatch(askService(flow, moment.params))}
      emptyState={{
        illustrationName: 'NO_DISHES',
        title: translate('GUIDED.NOTHING_TITLE'),
        description: translate('GUIDED.NOTHING'),
        button: { label: translate('GUIDED.TO_APPLIANCE'), onPress: showDashboard },
      }}
      button={
        isGrid
          ? undefined
          : {
              label: translate('GLOBALS.GENERAL.NEXT'),
              obstacle: obstacle && translate(obstacle),
              isLoading: isLocked,
              // The wrapper keeps the press event from reaching goOn, which would merge it into
              // the answers.
              onPress: () => goOn(),
              testID: 'next',
            }
      }
    >
      {choices && (
        <Choices
          choices={choices}
          selected={selected}
          isGrid={isGrid}
          onChoose={(value) => (isGrid ? goOn : change)({ [field]: value })}
        />
      )}
      {Body && <Body {...moment} change={change} />}
    </GuidedPage>
  );
}

/** Creates the screens of a flow: `const step = stepsOf(flow)`, then `step<'FoodType'>({ … })` for each. */
export const stepsOf =
  <Facts,>(flow: GuidedFlow<Facts>) =>
  <Name extends RouteName>(step: GuidedStep<Facts, Name>) =>
    function GuidedStepScreen() {
      const { Gate = Fragment } = flow;
      return (
        <Gate>
          <Step flow={flow} step={step} />
        </Gate>
      );
    };
