/*
 * Adds to a card what is needed to start it: a press handler, the starting state and the reason if
 * it can't be started. The same request builder serves twice, first during rendering to see
 * whether the toaster knows the program, and then on the press to make the request that is sent.
 * Recipes and ordinary programs go through different payload builders.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { requestOf } from '@/appliances/model/CommandPayload';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { getActiveApplianceCommands, getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { toasterStartMessage } from '../dashboard/startMessages';
import { useCookingStart } from '../programs/start/useCookingStart';
import { getCommandToaster, getToasterSendCommandPayload } from '../toasterPayloads';
import type { ToasterCard } from './model/toasterCard';

/**
 * Returns the press handler for a card. It starts the program after the person has confirmed that the food is inside.
 */
export function useToasterStart(toaster: ApplianceRecord) {
  const commands = useAppSelector(getActiveApplianceCommands);
  const options = useAppSelector(getCurrentApplianceTypeOptions);
  const { start, obstacle, isStarting } = useCookingStart({ questions: [toasterStartMessage] });

  function requestFor(card: ToasterCard, programs: ApplianceCommands) {
    const { programName = '', shadeLevel, breadSize, freshnessLevel, cookingMode, tempSel, prTime } = card;
    // The order has to match the last parameters of getToasterSendCommandPayload. The weight comes
    // before them there and is passed as undefined.
    const settings = [shadeLevel, breadSize, freshnessLevel, cookingMode, tempSel, prTime] as const;
    // A recipe is looked up by its id, with the suffix that recipeItems took off. Any other card
    // needs a start program with its name; without one there is no payload and so no request.
    const payload = card.isRecipe
      ? getCommandToaster(programs.startProgram, `${card.recipeId}#TO`, toaster, options)
      : programs.startProgram?.[programName] &&
        getToasterSendCommandPayload(card, toaster, options, programs, 'startProgram', undefined, ...settings);
    return payload && requestOf(payload);
  }

  return (card: ToasterCard) => {
    // As long as the commands aren't there, nothing is called unknown. An obstacle from
    // useCookingStart takes precedence over this one.
    const isUnknown = commands && !requestFor(card, commands);
    return {
      ...card,
      obstacle: obstacle ?? (isUnknown ? translate('LAUNDRY.UNKNOWN_PROGRAM') : undefined),
      isStarting,
      // The request is built from the programs that `start` hands over and not from the one
      // checked above.
      onPress: () => start((programs) => requestFor(card, programs)),
    };
  };
}
