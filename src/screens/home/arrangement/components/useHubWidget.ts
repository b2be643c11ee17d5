import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { widgetTargetScreen } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetFacts } from '@/app/frame/widgets/model/widgetFacts';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { hubsSlice } from '../../state/hubsSlice';

/** What is said of a widget wherever it's shown, and where a press on it leads. */
export function useHubWidget(widget: HubWidget) {
  const progress = useAppSelector((state) => hubsSlice.selectors.getActivationPercentage(state, widget.id));
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  // Its status is that of the last reading, which may have failed after the widget was switched on.
  const isOff = widget.currentStatus === 'WIDGET_DISABLED' && (widget.default || progress !== undefined);
  const screen = useAppSelector((state) => widgetTargetScreen(widget.name, widgetFacts.hasDrinkTimers(state)));
  return {
    title: translate(widget.name),
    screen,
    isOff,
    // In the demo each one is, which tells nothing.
    isNew: widget.currentStatus === 'WIDGET_NEW' && !isDemoMode,
    /** From 0 to 1, while it's being switched on. */
    progress: isOff ? progress : undefined,
    open() {
      if (isOff) NavigationService.navigate('HubActivateWidget', { widgetSelected: widget });
      else if (screen) NavigationService.navigate(screen, { widgetId: widget.name });
    },
  };
}
