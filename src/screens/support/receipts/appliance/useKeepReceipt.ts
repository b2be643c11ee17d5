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
const { setUpload } = receiptsSlice.actions;

/** Uploads an appliance's receipt. Its pages stay in the store until that succeeds, so that it can be retried. */
export function useKeepReceipt(macAddress: string, onKept: () => void) {
  const dispatch = useAppDispatch();
  const upload = useAppSelector((state) => receiptsSlice.selectors.getUploadOf(state, macAddress));
  const { submit } = useAnswer(upload);
  /** From the store, so that it's right after the page was closed and reopened. */
  const isSaving = upload === 'pending';

  async function keep(pictures: readonly ReceiptPicture[]) {
    const [first] = pictures;
    if (!first || isSaving) return;
    const waiting = widgetsSlice.actions.storeApplianceReceipts({ applianceId: macAddress, pictures });
    submit([waiting, setUpload({ macAddress, upload: 'pending' })], onKept);
    try {
      const file = first.isPdf ? { file: first.uri, isPdf: true } : await joinPhotos(pictures.map(({ uri }) => uri));
      dispatch(uploadFile({ macAddress, serviceName: ServiceName.RECEIPTS, ...file }));
    } catch (error) {
      logger.warn('The pages of a receipt could not be joined', error);
      dispatch(setUpload({ macAddress, upload: 'failed' }));
      dispatch(setHttpError(true));
    }
  }
  return { keep, isSaving };
}
