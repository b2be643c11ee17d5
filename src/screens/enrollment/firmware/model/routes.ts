import type { NoParams, RouteName, RouteParams } from '@/app/core/Routes';
import type { FirmwareUpdateState } from '../local/model/firmwareRecords';

declare module '@/app/core/Routes' {
  interface Routes {
    NewOtaCampaignCheck: NoParams;
    OtaUpdateNow: NoParams;

    ApplianceConnectionStatusLocalOtaUpdate: { navScreen?: RouteName; navParams?: RouteParams };
    FirmwareUpdateScreen: { statusType?: FirmwareUpdateState };
    FirmwareUpdateInfo: NoParams;
    BleFirmwareUpdate: NoParams;
    FirmwareUpdateProgress: NoParams;
  }
}
