import type { NoParams } from '@/app/core/Routes';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import type { ScheduleParams } from '@/scheduling/delayed-start/model/routes';
import type { ScheduleItem } from '@/scheduling/forms/model/ScheduleItem';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { TimeChoice } from './tariffChoice';

/** A laundry or dishwasher program on its way to a schedule. */
export interface EnergyScheduleParams extends ScheduleParams {
  /** Its start, as it would be sent now. */
  energyOptimizedCommand?: CommandPayload;
}

export interface SmartProgramsParams {
  /** Where a solar provider leads. */
  navigationPath?: 'EnergyOptimizedSchedule' | 'EnergyOptimizedScheduleWashing';
  /** The picture above the explanation. */
  assetPath?: string;
  assets?: Assets;
  providerName?: string;
  isGroup?: boolean;
  isWashing?: boolean;
  navigationParams?: EnergyScheduleParams;
  /** Minutes. */
  cycleDurationForEnergy?: number;
  applianceType?: string;
  fromProgramDetail?: boolean;
  selectedProgramItem?: ScheduleItem;
}

export interface EnergyPlanParams extends SmartProgramsParams {
  /** Opens the appliance's plan, in place of a new one. */
  isEdit?: boolean;
  isNew?: boolean;
  edit?: boolean;
  energyOptimizer?: boolean;
  headerName?: string;
}

/** Without a choice the cheapest hours are taken. */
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
    /** With the program that a person has come from, if any. */
    SmartScenarioSchedule: { applianceMacAddress: string } & Pick<ScheduleParams, 'selectedCommand'>;
    /** Of the scenario that is being put together. `cycleDuration` is in minutes. */
    CycleStartSlot: { cycleDuration?: number };
  }
}
