/*
 * Supplies the headers of the purifier's pages, built from one base whose left button goes back.
 * An info button navigates to a screen with open set to true; the list of reminders hides its
 * right slot instead.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const { goBack, navigate } = NavigationService;

const page = { kind: 'AssistanceHeader', goBack: false, onPressLeft: () => goBack() } as const;
const reminder = { ...page, title: 'AP.FOOTER_MENU_MORE.Q_BREVIA_REMINDER' };
const explained = { open: true };

/**
 * satisfies checks the entries against RouteHeader but keeps the exact keys, so a misspelt name is
 * a type error where it's used.
 */
export const airPurifierRouteHeaders = {
  reminderList: () => ({ ...reminder, hideRightSlot: true }),
  reminder: () => ({ ...reminder, onPressInfo: () => navigate(Screen.QBreviaReminder, explained) }),
  coAlert: () => ({ ...page, title: 'AP.CO_ALERT.COALERT', onPressInfo: () => navigate(Screen.COAlert, explained) }),
  airQuality: () => ({
    ...page,
    title: 'AP.AIR_QUALITY.AQI',
    onPressInfo: () => navigate(Screen.AQIParameters, explained),
  }),
} satisfies Record<string, RouteHeader>;
