import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

export const virtualLibra: RouteHeader = () => ({
  kind: 'AssistanceHeader',
  goBack: false,
  title: 'HUBS.WIDGET.VIRTUAL_LIBRA',
  // Returns to the existing home screen. Pushing a second one would render every card twice.
  onPressLeft: () => NavigationService.navigate(CoreScreen.MyAppliances),
  hideRightSlot: true,
});

export const foodLocator: RouteHeader = ({ hideInfoButton }) => ({
  kind: 'AssistanceHeader',
  goBack: false,
  title: 'REF.FOOD_LOCATOR.TITLE',
  onPressLeft: NavigationService.goBack,
  onPressInfo: () => NavigationService.setParams({ openInfo: true }),
  hideRightSlot: hideInfoButton === true,
});
