import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { requestOf } from '@/appliances/model/CommandPayload';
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
  const { start, obstacle } = useCookingStart({ questions: [toasterStartMessage] });

  function payloadOf(card: ToasterCard) {
    if (card.isRecipe) return getCommandToaster(commands?.startProgram, `${card.recipeId}#TO`, toaster, options);
    if (!commands?.startProgram?.[card.programName ?? '']) return undefined;
    const settings = [card.shadeLevel, card.breadSize, card.freshnessLevel, card.cookingMode] as const;
    return getToasterSendCommandPayload(card, toaster, options, commands, 'startProgram', undefined, ...settings);
  }

  return (card: ToasterCard) => {
    const payload = payloadOf(card);
    return {
      ...card,
      obstacle: obstacle ?? (payload ? undefined : translate('LAUNDRY.UNKNOWN_PROGRAM')),
      onPress: () => payload && start(requestOf(payload)),
    };
  };
}
