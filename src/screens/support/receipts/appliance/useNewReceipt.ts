import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { isoDay } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { ParamsOf } from '@/app/core/Routes';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { uuid } from '@/notifications/model/uuid';
import { recogniseDates } from '../camera/recogniseDates';
import { useReceiptSources } from '../files/useReceiptSources';
import { isDateIncludePurchaseDate } from '../model/receiptDates';
import { eventFor } from '../model/warningModals';
import { useKeepReceipt } from './useKeepReceipt';

const { actions, selectors } = widgetsSlice;

/** The ways in which an appliance gets a receipt: what the camera hands over, a photo, a document. */
export function useNewReceipt({ macAddress, purchaseDate }: ApplianceRecord) {
  const dispatch = useAppDispatch();
  const { event, photosData } = useKuvRoute<'VirtualWallet'>().params;
  const dates = useAppSelector(selectors.getCurrentRecognizeDate);
  const navigation = useNavigation();
  // It may be left by the time that a photo has been read.
  const setOwnParams = (params: Partial<ParamsOf<'VirtualWallet'>>) => navigation.setParams(params as never);
  const [isKept, setIsKept] = useState(false);
  const { keep, isSaving } = useKeepReceipt(macAddress, () => setIsKept(true));
  const { pickPhoto, pickDocument } = useReceiptSources();

  /** Read on the day of the purchase, the date needs no question. */
  function noteDates(read: readonly string[]) {
    if (purchaseDate || !isDateIncludePurchaseDate(read)) return;
    dispatch(appliancesSlice.actions.updateApplianceParameters({ macAddress, purchaseDate: isoDay(new Date()) }));
  }

  const takePhotos = useEffectEvent(() => {
    if (!photosData) return;
    setOwnParams({ photosData: undefined });
    noteDates(dates);
    void keep(photosData.map(({ id, filterUri }) => ({ id, uri: filterUri })));
  });
  useEffect(() => takePhotos(), [photosData]);

  return {
    keep,
    isSaving,
    isKept,
    endKept: () => setIsKept(false),
    eventName: event?.name,
    async addPhoto() {
      const uri = await pickPhoto();
      if (!uri) return;
      void keep([{ id: uuid(), uri }]);
      const read = await recogniseDates([uri]);
      dispatch(actions.storeRecognizedDates(read));
      noteDates(read);
      setOwnParams({ event: { name: eventFor(read) } });
    },
    async addDocument() {
      const uri = await pickDocument();
      if (uri) await keep([{ id: uuid(), uri, isPdf: true }]);
    },
  };
}
