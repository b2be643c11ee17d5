import type { Drink } from '@/services/model/records/drinkOptions';

export interface TimerOwner {
  /** The refrigerator's MAC address, or the widget's name. */
  activeApplianceId: string;
  isWidget: boolean;
}

export interface TimerEnd extends TimerOwner {
  timerId: string;
  /** ISO 8601. */
  timerEndDate: string;
}

export interface DrinkTimer extends TimerEnd {
  drink: Drink;
  /** The id of the phone's notification, for cancelling it. */
  noticeId?: string;
}

export const hasRunOut = ({ timerEndDate }: TimerEnd) => new Date(timerEndDate).getTime() <= Date.now();
