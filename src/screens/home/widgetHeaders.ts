import { NavigationService } from '@/app/core/NavigationService';
import { CoreScreen } from '@/app/core/Screen';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const withInfo = {
  kind: 'AssistanceHeader',
  goBack: false,
  onPressInfo: () => NavigationService.setParams({ openInfo: true }),
} as const;

export const virtualLibra: RouteHeader = () => ({
  ...withInfo,
  title: 'HUBS.WIDGET.VIRTUAL_LIBRA',
  // Back to the home that is open: a second one above it would draw every card twice.
  onPressLeft: () => NavigationService.navigate(CoreScreen.MyAppliances),
  hideRightSlot: true,
});

export const foodLocator: RouteHeader = ({ hideInfoButton }) => ({
  ...withInfo,
  title: 'REF.FOOD_LOCATOR.TITLE',
  onPressLeft: NavigationService.goBack,
  hideRightSlot: hideInfoButton === true,
  isBgRed: true,
});
