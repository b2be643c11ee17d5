import type { NoParams } from '@/app/core/Routes';
import type { HubWidget } from '@/services/model/records/HubWidget';

/** Route parameters about an appliance that has just been added, or has changed its network. */
export interface Arrival {
  macAddress?: string;
  /** It only has another network, and needs no welcome. */
  isKnown?: boolean;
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
