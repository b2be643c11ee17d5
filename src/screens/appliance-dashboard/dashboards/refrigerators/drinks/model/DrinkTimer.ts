import type { Drink } from '@/services/model/records/drinkOptions';

export interface TimerOwner {
  /** The refrigerator, or the widget's name. */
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
  /** Of the phone's notification, by which that is taken back. */
  noticeId?: string;
}

export const hasRunOut = ({ timerEndDate }: TimerEnd) => new Date(timerEndDate).getTime() <= Date.now();
