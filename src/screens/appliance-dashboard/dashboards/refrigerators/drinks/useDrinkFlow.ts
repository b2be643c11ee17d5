import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { AVAILABLE_WIDGET_ID } from '@/app/frame/widgets/model/widgetCatalogue';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { DrinkAnswers } from './model/routes';
import { stepsOf, type DrinkStep } from './model/smartDrinkShared';

const { getActiveAppliance } = appliancesSlice.selectors;

/** The origin of this page's drink assistant, and the position within its steps. */
export function useDrinkFlow() {
  const { name, params } = useKuvRoute<DrinkStep>();
  const macAddress = useAppSelector((state) => {
    const { applianceTypeName: type, macAddress: open } = getActiveAppliance(state) ?? {};
    return !params.widgetId && (type === 'REF' || type === 'FRE') ? open : undefined;
  });
  const isWidget = macAddress === undefined;
  const steps = stepsOf(isWidget);
  const place = steps.indexOf(name);
  const origin = isWidget ? { widgetId: AVAILABLE_WIDGET_ID.SMART_DRINK } : {};
  const { technology, type, container, capacity, temperature } = params;
  const answers: DrinkAnswers = { ...origin, technology, type, container, capacity, temperature };

  return {
    isWidget,
    /** The appliance or widget that the timer belongs to. */
    activeApplianceId: macAddress ?? AVAILABLE_WIDGET_ID.SMART_DRINK,
    /** The parameters for opening another page of the same assistant. */
    origin,
    answers,
    place,
    count: steps.length,
    goOn(answer: DrinkAnswers) {
      const next = steps[place + 1];
      if (next) NavigationService.navigate(next, { ...answers, ...answer });
    },
    /** Returns to the page from which the assistant was opened. */
    leave() {
      const open = steps.filter((step) => NavigationService.isOpen(step));
      NavigationService.pop(open.length);
    },
  };
}
