/*
 * Declares the receipts' subsystem to the app: its state, the actions it answers and its screens,
 * each with what must be there before it opens. Code is imported inside functions, so registering
 * loads neither logic nor screens. Routes reach their screen through this table, whatever the
 * component is called.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/**
 * These belong to other slices, yet this subsystem's logic answers them, so they are named in `on`
 * besides its own slice.
 */
const { deleteVirtualWalletFile, retrieveApplianceReceipts } = widgetsSlice.actions;
const { downloadGenericFiles, uploadFile } = appliancesSlice.actions;

export const receiptWallet: Subsystem = {
  name: 'receiptWallet',
  logic: {
    slices: ['receipts'],
    on: [downloadGenericFiles, uploadFile, retrieveApplianceReceipts, deleteVirtualWalletFile],
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    [Screen.HubReceiptWalletWidget]: {
      load: async () => (await import('./wallet/ReceiptWalletScreen')).ReceiptWalletScreen,
    },
    ReceiptWalletDetail: {
      load: async () => (await import('./wallet/ReceiptWalletDetailScreen')).ReceiptWalletDetailScreen,
      subject: { params: { uuid: 'string' } },
    },
    ReceiptWalletAdd: {
      load: async () => (await import('./form/ReceiptWalletEditDateScreen')).ReceiptWalletEditDateScreen,
    },
    MyReceiptsCamera: {
      // The camera needs an active appliance unless it was opened for the wallet's form, where the
      // picture belongs to no appliance.
      load: async () => (await import('./camera/MyReceiptsCameraScreen')).MyReceiptsCameraScreen,
      subject: { activeAppliance: (_, { receiptWalletWidget }) => !receiptWalletWidget },
    },
    CameraPictureEditing: {
      load: async () => (await import('./editing/CameraPictureEditingScreen')).CameraPictureEditingScreen,
      subject: { params: { originScreen: 'string', picture: 'object' } },
    },
    VirtualWallet: {
      load: async () => (await import('./appliance/VirtualWalletScreen')).VirtualWalletScreen,
      header: async () => (await import('./walletHeaders')).virtualWallet,
      subject: { activeAppliance: true },
    },
    VirtualWalletInfoView: {
      load: async () => (await import('./appliance/VirtualWalletInfoViewScreen')).VirtualWalletInfoViewScreen,
      header: async () => (await import('./walletHeaders')).walletInfo,
    },
    MyReceiptsEditDate: {
      // Takes its appliance from the route's `macAddress`, so it doesn't depend on which one is
      // active.
      load: async () => (await import('./appliance/MyReceiptsEditDateScreen')).MyReceiptsEditDateScreen,
      subject: { params: { macAddress: 'string' } },
    },
  },
};
