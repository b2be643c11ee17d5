import type { NoParams } from '@/app/core/Routes';
import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';
import type { Appliance } from '@/appliances/model/Appliance';
import type { IllustrationName } from '@/media/icons/model/illustrations';
import type { StepsQuery } from './queries';

export interface TutorialCard {
  title: string;
  description?: string;
  illustrationName?: IllustrationName;
  onPress?: () => void;
}

export interface ApplianceHelpParams {
  /** A value of `TutorialParamsApplianceHelp`, or one that a family has added. Without it: troubleshooting. */
  tutorial?: string;
  /** The appliance, if it may not be the active one. */
  applianceId?: string;
  activeAppliance?: Partial<Appliance>;
  errorCode?: string | readonly string[];
  /** The masks of several faults that one code stands for. */
  errorCodesHex?: readonly string[];
  /** The section of the maintenance page that has led here. */
  category?: string;
  /** The counter of that section, for a tutorial that knows none itself. */
  counter?: CounterName;
  tdDryingTechnology?: string;
  /** A key, as are the texts of the buttons. */
  title?: string;
  /** Translated. */
  header?: string;
  buttonTextNext?: string;
  buttonTextDone?: string;
  /** Ignored: every flow starts with its first slide. */
  currentSlide?: number;
  /** 0 hides the count. */
  totalSlides?: number;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** `brand` asks for the guides of another brand than the appliance's. */
    Support: { from?: string; brand?: string; activeApplianceId?: string };
    ConnectionsManagement: { brand?: string };
    SupportGuideSteps: { query: StepsQuery };
    SupportTutorialList: { supportTemplateData?: readonly TutorialCard[] };
    VideoTutorials: NoParams;
    ApplianceHelp: ApplianceHelpParams;
    /** Sends this appliance's problem; without a MAC address, that of the last failed enrollment. */
    ProblemAnalysis: { macAddress?: string };
    RemoteMonitoring: NoParams;
    AddInstaller: NoParams;
  }
}
