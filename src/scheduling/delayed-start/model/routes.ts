import type { CommandSource } from '@/programs/engine/model/ProgramCommand';

/** The program to start later: the common parameters of all scheduling screens. */
export interface ScheduleParams {
  /** The program's name. Without a command its default values are used. */
  activeCommandId?: string;
  selectedCommand?: CommandSource;
  activeApplianceId?: string;
  /** The appliance, if it isn't the active one. */
  applianceIdSpecified?: string;
  originScreen?: string;
  /** The start is being delayed because of the weather. */
  badWeatherProp?: boolean;
  /** Minutes. */
  cycleDurationFromDetails?: number;
}

export interface DelayedStartParams extends ScheduleParams {
  /** The start to propose; ISO 8601. */
  suggestedValue?: string;
  /** Proposes the cheapest hours of the person's tariff. */
  smartTariffStart?: boolean;
  ecoDelayStart?: boolean;
  /** The cheap hours of eco delay start. */
  todaySchedule?: readonly number[];
  tomorrowSchedule?: readonly number[];
  /** Set by the header's question mark. */
  openInfo?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    NewScheduleProgram: DelayedStartParams;
    ScheduleCycle: DelayedStartParams;
  }
}
