/*
 * Shows one question with its cards and passes the answer to the flow. A press is only remembered
 * here; the flow hears of it when the user goes on.
 */
import { useState } from 'react';
import { StepHeading } from '@/_shared/blocks/question-flow/StepHeading';
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { translate } from '@/app/core/translate';
import type { DrinkAnswers } from '../model/routes';
import { useDrinkFlow } from '../useDrinkFlow';
import { DrinkCards, type DrinkCardsProps } from './DrinkCards';
import { DrinkPage } from './DrinkPage';

interface Props<Value>
  extends Pick<DrinkCardsProps<Value>, 'cards' | 'look'>, Pick<PageFrameProps, 'status' | 'onRetry'> {
  /** The name under which the answer is passed to the next step. */
  field: Exclude<keyof DrinkAnswers, 'widgetId'>;
}

/** A step of the assistant with a single selection. */
export function DrinkQuestion<Value extends string | number>({ field, cards, look, ...page }: Props<Value>) {
  const { place, count, goOn } = useDrinkFlow();
  const [pressed, setPressed] = useState<Value>();
  // A single card counts as chosen without a press. Otherwise the pressed value must still be
  // among the cards: if CAN was pressed and the cards change to bottles only, nothing is chosen
  // and the button is disabled again.
  const chosen = cards.length === 1 ? cards[0]?.value : cards.find(({ value }) => value === pressed)?.value;
  const key = `REF.SMART_DRINK_ASSISTANT.ASK.${field.toUpperCase()}`;
  const next = {
    label: translate('GLOBALS.GENERAL.NEXT'),
    isDisabled: chosen === undefined,
    disabledReason: translate('BLOCKS.FLOW.ANSWER_FIRST'),
    // Choosing CAN for the field container passes { container: 'CAN' }.
    onPress: () => goOn({ [field]: chosen }),
    testID: `next-${field}`,
  };

  // While there is a status such as loading or failed, the page has no next button.
  return (
    <DrinkPage {...page} buttons={page.status ? undefined : { buttonPrimary: next }}>
      <StepHeading
        place={place}
        count={count}
        variant="title_lg"
        title={translate(key)}
        description={translate(`${key}_HINT`)}
      />
      <DrinkCards cards={cards} look={look} chosen={chosen} onChoose={setPressed} />
    </DrinkPage>
  );
}
