import type { NoParams } from '@/app/core/Routes';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import type { ProbePlan } from './ProbeProgram';

export interface GoalTemperatureParams {
  /** The text key of the title. */
  header?: string;
  /** The wheel's initial value, in °C. */
  temperature?: number;
  /** The same for a kettle, which has another range. */
  goalTemperatureKT?: number;
  isFahrenheit?: boolean;
  isCooking?: boolean;
  fromGoalTemperature?: boolean;
  probeStandAlone?: boolean;
  /** Begins to cook with the confirmed temperature. */
  isStarting?: boolean;
  /** Called with the selected temperature in °C. Without it, the target of the active probe is set. */
  onGoBack?: (temperature: number) => void;
}

/** The probe's settings in an oven's program, and the setters for the confirmed selection. */
export interface ProbeActivationParams {
  isProbeOn: boolean;
  setPressedSwitchProbe: (isOn: boolean) => void;
  idSelectedProbe?: string;
  setProgramDetailsIdSelectedProbe: (id: string) => void;
  targetTemperature?: number | string;
  setProbeTemp: (temperature: number) => void;
  /** The program's definition of the core temperature. */
  probeInfo?: Pick<ParameterDefinition, 'minimumValue' | 'maximumValue' | 'incrementValue'>;
  /** The settings can't be changed. If the person tries to, the program's page shows a toast. */
  readOnly?: boolean;
  setReadOnlyToast?: (isShown: boolean) => void;
  /**
   * Whether to ask for confirmation before continuing with the probe. By default it asks until the person has hidden
   * the question.
   */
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
