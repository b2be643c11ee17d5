/*
 * Asks the four questions that make up a stain query and then opens the result screen with the
 * answers. The choices come from the service through `stainsSlice` and are requested when the
 * screen opens. Each question id is a field of `StainQuery`, which is how the answers reach
 * `showAdvice` under the right names.
 */
import { useEffect } from 'react';
import { pageStatusOf } from '@/_shared/blocks/page-status/model/Progress';
import type { Question } from '@/_shared/blocks/question-flow/model/Question';
import { QuestionFlow } from '@/_shared/blocks/question-flow/QuestionFlow';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { StainQuery } from '@/services/model/records/stains';
import { GarmentColours } from './components/GarmentColours';
import { stainIcons } from './components/stainIcons';
import { stainKey } from './model/stainKey';
import { stainsSlice } from './state/stainsSlice';

const { actions, selectors } = stainsSlice;

/**
 * Takes the list first, so that the result can be handed straight to `map`.
 * `choiceIn('FABRICS')('SILK')` keeps 'SILK' as the value and takes its label from
 * HUBS.WIDGET.STAINS_WIDGET.FABRICS.SILK.
 */
const choiceIn = (list: string) => (value: string) => ({ value, label: translate(stainKey(list, value)) });

/**
 * The answers may be incomplete, but the result route needs all four. If one is missing or empty,
 * nothing happens.
 */
function showAdvice({ stain, fabric, colour, preTreatment }: Partial<StainQuery>) {
  if (stain && fabric && colour && preTreatment)
    NavigationService.navigate('HubStainsResult', { stain, fabric, colour, preTreatment });
}

export function HubStainsWidgetScreen() {
  const dispatch = useAppDispatch();
  const stainTypology = useAppSelector(selectors.getStainsWidgetStainTypology);
  const fabricTypology = useAppSelector(selectors.getStainsWidgetFabricTypology);
  const garmentColour = useAppSelector(selectors.getStainsWidgetGarmentColour);
  const preTreatment = useAppSelector(selectors.getStainsWidgetPreTreatment);
  const status = pageStatusOf(useAppSelector(selectors.getInfoProgress));
  // Refreshes the choices on each opening. Those already stored keep the status ready meanwhile,
  // so the questions stay usable.
  useEffect(() => void dispatch(actions.retrieveStainsInfo()), [dispatch]);

  // The four lists arrive in one answer, so only the first question carries the status. A stain
  // without an icon of its own gets a general one.
  const questions: Question<StainQuery>[] = [
    {
      id: 'stain',
      title: translate('HUBS.WIDGET.STAINS_WIDGET.ASK.STAIN'),
      status,
      layout: 'tiles',
      choices: stainTypology.map((stain) => ({
        ...choiceIn('STAINS')(stain),
        icon: stainIcons[stain] ?? 'icon.wash.dirty-level-mid',
      })),
    },
    {
      id: 'fabric',
      title: translate('HUBS.WIDGET.STAINS_WIDGET.ASK.FABRIC'),
      description: translate('HUBS.WIDGET.STAINS_WIDGET.ASK.FABRIC_WHERE'),
      choices: fabricTypology.map(choiceIn('FABRICS')),
    },
    {
      id: 'colour',
      title: translate('HUBS.WIDGET.STAINS_WIDGET.ASK.COLOUR'),
      // Colours are picked from swatches, so this question draws its own input instead of listing
      // choices.
      render: (value, onChange) => <GarmentColours colours={garmentColour} value={value} onChange={onChange} />,
    },
    {
      id: 'preTreatment',
      title: translate('HUBS.WIDGET.STAINS_WIDGET.ASK.TREATED'),
      choices: preTreatment.map(choiceIn('TREATED')),
    },
  ];

  return (
    <QuestionFlow
      title={translate('HUBS.WIDGET.STAINS')}
      questions={questions}
      finishLabel={translate('HUBS.WIDGET.STAINS_WIDGET.SHOW_ADVICE')}
      onFinish={showAdvice}
      onRetry={() => dispatch(actions.retrieveStainsInfo())}
    />
  );
}
