import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { widgetTargetScreen } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetFacts } from '@/app/frame/widgets/model/widgetFacts';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { hubsSlice } from '../../state/hubsSlice';

/** A widget's texts and state, and the navigation when it's pressed. */
export function useHubWidget(widget: HubWidget) {
  const progress = useAppSelector((state) => hubsSlice.selectors.getActivationPercentage(state, widget.id));
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  // `currentStatus` may be outdated: reloading the list can fail after the widget was activated.
  const isOff = widget.currentStatus === 'WIDGET_DISABLED' && (widget.default || progress !== undefined);
  const screen = useAppSelector((state) => widgetTargetScreen(widget.name, widgetFacts.hasDrinkTimers(state)));
  return {
    title: translate(widget.name),
    screen,
    isOff,
    // Not in the demo, where every widget is new.
    isNew: widget.currentStatus === 'WIDGET_NEW' && !isDemoMode,
    /** From 0 to 1 during activation; otherwise undefined. */
    progress: isOff ? progress : undefined,
    open() {
      if (isOff) NavigationService.navigate('HubActivateWidget', { widgetSelected: widget });
      else if (screen) NavigationService.navigate(screen, { widgetId: widget.name });
    },
  };
}
