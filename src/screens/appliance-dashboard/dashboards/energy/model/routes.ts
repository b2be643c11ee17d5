import type { NoParams } from '@/app/core/Routes';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import type { ScheduleParams } from '@/scheduling/delayed-start/model/routes';
import type { ScheduleItem } from '@/scheduling/forms/model/ScheduleItem';
import type { TimeChoice } from './tariffChoice';

/** A laundry or dishwasher program that is being scheduled. */
export interface EnergyScheduleParams extends ScheduleParams {
  /** The command for starting it now. */
  energyOptimizedCommand?: CommandPayload;
}

export interface SmartProgramsParams {
  /** The page to open for a solar provider. */
  navigationPath?: 'EnergyOptimizedSchedule' | 'EnergyOptimizedScheduleWashing';
  /** The address of the picture above the explanation. */
  assetPath?: string;
  navigationParams?: EnergyScheduleParams;
  /** In minutes. */
  cycleDurationForEnergy?: number;
  selectedProgramItem?: ScheduleItem;
}

export interface EnergyPlanParams extends SmartProgramsParams {
  providerName?: string;
  /** Edits the appliance's existing plan instead of creating one. */
  isEdit?: boolean;
}

/** Without `choice`, the cheapest hours are used. */
export interface TariffParams {
  info: EnergyScheduleParams;
  choice?: TimeChoice;
}

declare module '@/app/core/Routes' {
  interface Routes {
    SmartSolar: NoParams;
    StandardSmartPrograms: SmartProgramsParams;
    SmartTariffScheduleWashing: TariffParams;
    SmartTariffScheduleTimeSelection: TariffParams;
    EnergyOptimizedSchedule: EnergyPlanParams;
    EnergyOptimizedScheduleWashing: EnergyPlanParams;

    ScenarioInverter: NoParams;
    SmartEnergyScenariosInfo: NoParams;
    AcScenarioCycleDetails: NoParams;
    /** With the program from which it was opened, if there is one. */
    SmartScenarioSchedule: { applianceMacAddress: string } & Pick<ScheduleParams, 'selectedCommand'>;
    /** For the scenario that is being created. `cycleDuration` is in minutes. */
    CycleStartSlot: { cycleDuration?: number };
  }
}
