import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { Suggestion } from '../useSuggestion';

/** The main button below a suggestion. If there is no program, it leads back to the appliance. */
export const startOf = ({ program }: Suggestion) =>
  program
    ? {
        label: translate('GLOBALS.GENERAL.START'),
        onPress: program.start,
        isLoading: program.isStarting,
        isDisabled: !!program.disabledReason,
        disabledReason: program.disabledReason,
      }
    : {
        label: translate('GLOBALS.GENERAL.GO_TO_APPLIANCE'),
        onPress: () => NavigationService.navigate(Screen.ApplianceDashboardWithTab),
      };
