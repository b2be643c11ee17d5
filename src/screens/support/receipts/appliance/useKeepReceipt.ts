import { useAnswer } from '@/_shared/blocks/draft-page/useAnswer';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import type { ReceiptPicture } from '@/app/frame/widgets/state/applianceReceiptCases';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { receiptsSlice } from '@/screens/home/receipts/state/receiptsSlice';
import { ServiceName } from '@/services/model/storedFile';
import { joinPhotos } from '../files/joinPhotos';

const { setHttpError, uploadFile } = appliancesSlice.actions;
const { setChange } = receiptsSlice.actions;

/** Sends an appliance's receipt to the cloud. Until that has it, its pages wait in the store for another attempt. */
export function useKeepReceipt(macAddress: string, onKept: () => void) {
  const dispatch = useAppDispatch();
  const { submit, isSaving } = useAnswer(useAppSelector(receiptsSlice.selectors.getChange));

  async function keep(pictures: readonly ReceiptPicture[]) {
    const [first] = pictures;
    if (!first) return;
    dispatch(widgetsSlice.actions.storeApplianceReceipts({ applianceId: macAddress, pictures }));
    try {
      const file = first.isPdf ? { file: first.uri, isPdf: true } : await joinPhotos(pictures.map(({ uri }) => uri));
      const upload = uploadFile({ macAddress, serviceName: ServiceName.RECEIPTS, ...file });
      submit([setChange('pending'), upload], onKept);
    } catch (error) {
      logger.warn('The pages of a receipt could not be joined', error);
      dispatch(setHttpError(true));
    }
  }
  return { keep, isSaving };
}
