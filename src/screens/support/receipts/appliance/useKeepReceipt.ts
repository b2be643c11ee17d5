/*
 * Turns the pages of a receipt into one file and uploads it for an appliance. The pages go into
 * the store first, then the upload is submitted as a change, and the upload's epic empties them
 * after a success.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import type { AppThunk } from '@/app/core/storeHandle';
import { sendChange, type ChangeAnswer } from '@/app/frame/sendChange';
import type { ReceiptPicture } from '@/app/frame/widgets/state/applianceReceiptCases';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ServiceName } from '@/services/model/storedFile';
import { joinPhotos } from '../files/joinPhotos';

const { setHttpError, uploadFile } = appliancesSlice.actions;

const upload =
  (macAddress: string, pictures: readonly ReceiptPicture[]): AppThunk<Promise<ChangeAnswer>> =>
  async (dispatch) => {
    // The first PDF is sent as it is, and other pictures beside it are left out. Without one, all
    // pages are joined in their given order.
    const document = pictures.find(({ isPdf }) => isPdf);
    try {
      const file = document ? { file: document.uri, isPdf: true } : await joinPhotos(pictures.map(({ uri }) => uri));
      return await dispatch(sendChange(uploadFile({ macAddress, serviceName: ServiceName.RECEIPTS, ...file })));
    } catch (error) {
      // Joining can fail before a request is made, so the error is raised here and false is the
      // answer.
      logger.warn('The pages of a receipt could not be joined', error);
      dispatch(setHttpError(true));
      return false;
    }
  };

/** Uploads an appliance's receipt. Its pages stay in the store until that succeeds, so that it can be retried. */
export function useKeepReceipt(macAddress: string, onKept: () => void) {
  const dispatch = useAppDispatch();
  const { submit, isSaving } = useChange({ record: `receipt ${macAddress}` });

  function keep(pictures: readonly ReceiptPicture[]) {
    // A second press during an upload mustn't replace the stored pages.
    if (pictures.length === 0 || isSaving) return;
    dispatch(widgetsSlice.actions.storeApplianceReceipts({ applianceId: macAddress, pictures }));
    submit(upload(macAddress, pictures), onKept);
  }
  return { keep, isSaving };
}
