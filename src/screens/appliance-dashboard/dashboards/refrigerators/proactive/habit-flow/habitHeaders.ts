import { NavigationService } from '@/app/core/NavigationService';
import type { HeaderLook, RouteHeader } from '@/app/frame/headers/model/RouteHeader';
import { ProfileHabitStep } from '../model/routes';
import { quitHabitFlow } from './quitHabitFlow';

const header: HeaderLook = {
  kind: 'AssistanceHeader',
  title: 'REF.DASHBOARD_MENU.PROACTIVE_TEMPERATURE',
  hideRightSlot: false,
};
const askFirst = {
  goBack: true,
  confirmBack: true,
  onConfirmModalClick: quitHabitFlow,
  gestureEnabled: false,
  questionText: 'REF.PROFILE_HABIT.EXIT_TITLE',
  subtitleDrawer: 'REF.PROFILE_HABIT.EXIT',
} as const;

const onPressInfo = () => NavigationService.setParams<'ProfileHabitRefrigerator'>({ openInfo: true });

export const profileHabit: RouteHeader = ({ step }) => {
  if (step === ProfileHabitStep.confirmation) return { ...header, onPressInfo };
  if (step) return { ...header, ...askFirst, onPressInfo };
  const onPressLeft = () => NavigationService.setParams<'ProfileHabitRefrigerator'>({ openModalExit: true });
  return { ...header, goBack: false, gestureEnabled: false, onPressInfo, onPressLeft };
};

export const questionTwo: RouteHeader = () => ({ ...header, ...askFirst, onPressInfo });
