import type { NoParams } from '@/app/core/Routes';
import type { HubWidget } from '@/services/model/records/HubWidget';

/** What the home is told of an appliance that has just been added. */
export interface Arrival {
  macAddress?: string;
  renameModalAC?: boolean;
  firstTapOnWineCard?: boolean;
  isVeskoDosivantBool?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** Appliances and widgets share one page, so `tabIndex` changes nothing. */
    MyAppliances: Arrival & { tabIndex?: number };
    OutDatedAppBlockScren: NoParams;
    HubApplianceList: NoParams;
    HubWidgetsSettings: NoParams;
    HubWidgetsOrderEdit: NoParams;
    HubLoadCapacitySelect: NoParams;
    HubActivateWidget: { widgetSelected: HubWidget };
  }
}
