import type { NoParams } from '@/app/core/Routes';
import type { HubWidget } from '@/services/model/records/HubWidget';

/** Route parameters about an appliance that has just been added. */
export interface Arrival {
  macAddress?: string;
  renameModalAC?: boolean;
  firstTapOnWineCard?: boolean;
  isVeskoDosivantBool?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** `tabIndex` has no effect, as appliances and widgets are on one page. */
    MyAppliances: Arrival & { tabIndex?: number };
    OutDatedAppBlockScren: NoParams;
    HubApplianceList: NoParams;
    HubWidgetsSettings: NoParams;
    HubWidgetsOrderEdit: NoParams;
    HubLoadCapacitySelect: NoParams;
    HubActivateWidget: { widgetSelected: HubWidget };
  }
}
