import type { CommandSource } from '@/programs/engine/model/ProgramCommand';

/** The program that is to start later, as every way of scheduling is told it. */
export interface ScheduleParams {
  /** The program's name. Without a command the program runs as it's proposed. */
  activeCommandId?: string;
  selectedCommand?: CommandSource;
  activeApplianceId?: string;
  /** The appliance to drive, where it isn't the open one. */
  applianceIdSpecified?: string;
  applianceType?: string;
  originScreen?: string;
  /** The person puts the program off because of the weather. */
  badWeatherProp?: boolean;
  /** Minutes. */
  cycleDurationFromDetails?: number;
  /** The illustration of the note on bad weather. */
  imageUri?: string;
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
