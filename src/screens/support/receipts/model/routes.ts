import type { NoParams, RouteName } from '@/app/core/Routes';
import type { ReceiptPhoto } from '@/app/frame/widgets/model/ReceiptPhoto';
import type { EventFromNav } from './warningModals';

declare module '@/app/core/Routes' {
  interface Routes {
    HubReceiptWalletWidget: NoParams;
    ReceiptWalletDetail: { uuid: string };
    /** `new`: the camera has brought pictures. */
    ReceiptWalletAdd: { new?: boolean };
    /** Its pictures go to the wallet's form, or else to the open appliance. */
    MyReceiptsCamera: { receiptWalletWidget?: boolean };
    CameraPictureEditing: { originScreen: RouteName; picture: Pick<ReceiptPhoto, 'id' | 'mainUri'> };
    /** The last two come from the camera. */
    VirtualWallet: { macAddress?: string; event?: { name: EventFromNav }; photosData?: readonly ReceiptPhoto[] };
    VirtualWalletInfoView: NoParams;
    MyReceiptsEditDate: {
      macAddress: string;
      applianceType?: string;
      purchaseDate?: string;
      arrowBack?: boolean;
      titleHeader?: string;
      /** The owner was invited to extend the warranty. */
      warrantyFlow?: boolean;
    };
  }
}
