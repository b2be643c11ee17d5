import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { AVAILABLE_WIDGET_ID, widgetTargetScreen } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetFacts } from '@/app/frame/widgets/model/widgetFacts';
import { OnboardingEventCodes } from '@/appliances/model/OnboardingEventCodes';
import { demoSlice } from '@/appliances/state/demoSlice';
import { navigateThroughOnboarding } from '@/screens/content/onboarding/navigateThroughOnboarding';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { hubsSlice } from '../../state/hubsSlice';

/** The widgets that are introduced before their first use. */
const eventCodes: Partial<Record<string, OnboardingEventCodes>> = {
  [AVAILABLE_WIDGET_ID.FOOD_LOCATOR]: OnboardingEventCodes.WIDGET_FOOD_LOCATOR,
};

/** A widget's texts and state, and the navigation when it's pressed. */
export function useHubWidget(widget: HubWidget) {
  const dispatch = useAppDispatch();
  const progress = useAppSelector((state) => hubsSlice.selectors.getActivationPercentage(state, widget.id));
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  // `currentStatus` may be outdated: reloading the list can fail after the widget was activated.
  const isOff = widget.currentStatus === 'WIDGET_DISABLED' && (widget.default || progress !== undefined);
  const screen = useAppSelector((state) => widgetTargetScreen(widget.name, widgetFacts.hasDrinkTimers(state)));
  function start(leave: typeof NavigationService.navigate | typeof NavigationService.replace) {
    const eventCode = eventCodes[widget.name];
    const params = { widgetId: widget.name };
    if (!screen) return;
    if (!eventCode) return leave(screen, params);
    void dispatch(
      navigateThroughOnboarding({ eventCode, screenAfterOnboarding: screen, screenAfterOnboardingParams: params }),
    );
  }
  return {
    title: translate(widget.name),
    isOff,
    // Not in the demo, where every widget is new.
    isNew: widget.currentStatus === 'WIDGET_NEW' && !isDemoMode,
    /** From 0 to 1 during activation; otherwise undefined. */
    progress: isOff ? progress : undefined,
    open() {
      if (isOff) NavigationService.navigate('HubActivateWidget', { widgetSelected: widget });
      else start(NavigationService.navigate);
    },
    /** Opens an active widget from the page that has activated it. Undefined if it has no screen. */
    openActivated: screen && (() => start(NavigationService.replace)),
  };
}
