import type { NoParams } from '@/app/core/Routes';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { ProbePlan } from './ProbeProgram';

export interface GoalTemperatureParams {
  /** The key of its title. */
  header?: string;
  /** Where the wheel begins, in °C. */
  temperature?: number;
  /** The same for a kettle, whose range it then has. */
  goalTemperatureKT?: number;
  isFahrenheit?: boolean;
  isCooking?: boolean;
  fromGoalTemperature?: boolean;
  probeStandAlone?: boolean;
  /** Is given the choice, in °C. Without it that is the goal of the open probe. */
  onGoBack?: (temperature: number) => void;
}

/** What an oven's program says of the probe, and the setters by which a confirmed choice goes back to it. */
export interface ProbeActivationParams {
  isProbeOn: boolean;
  setPressedSwitchProbe: (isOn: boolean) => void;
  idSelectedProbe?: string;
  setProgramDetailsIdSelectedProbe: (id: string) => void;
  targetTemperature?: number | string;
  setProbeTemp: (temperature: number) => void;
  /** The program's definition of the core temperature. */
  probeInfo?: Pick<ParameterDefinition, 'minimumValue' | 'maximumValue' | 'incrementValue'>;
  /** Food with a probe in it goes into the cold oven: switching the probe on ends the preheating. */
  preheat?: boolean;
  setPreheat?: (isOn: boolean) => void;
  /** The choice is shown, and whoever tries to change it is told so by the program's page. */
  readOnly?: boolean;
  setReadOnlyToast?: (isShown: boolean) => void;
  /** Whether to ask before going on with the probe. Without it: until the person has hidden the question. */
  remindProbeTemperatureSelected?: boolean;
  modalTitle?: string;
}

declare module '@/app/core/Routes' {
  interface Routes {
    BleRadarAccessory: NoParams;
    BleRadarAccessoryNotFound: NoParams;
    SPWalkthrough: { activeApplianceId: string; isAccessory?: boolean };
    GroupItemsList: NoParams;
    ProbeList: NoParams;
    ProbeInfo: NoParams;
    TemperatureScale: { activeProbeId?: string; onGoBack?: () => void };
    TroubleshootingSP: NoParams;

    SelectGoalTemperature: GoalTemperatureParams;
    InsertProbe: { plan: ProbePlan };
    ProbeTargetChange: { targetTemperature: number };
    ProbeGuidedSuggestedProgram: NoParams;
    StandaloneProbeHistory: NoParams;
    ProbeCookingReport: { startTimeStamp: number };

    ProbeActivation: ProbeActivationParams;
    ProbeStatus: NoParams;
    ProbeTroubleshooting: { isVisible?: boolean };
    HowConnectProbe: NoParams;
    HobPairingProbe: NoParams;
  }
}
