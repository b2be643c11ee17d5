import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
  const setOwnParams = (params: Partial<ParamsOf<'VirtualWallet'>>) => navigation.setParams(params as never);
  const isOpen = useRef(true);
  const [isKept, setIsKept] = useState(false);
  const { keep, isSaving } = useKeepReceipt(macAddress, () => setIsKept(true));
  const { pickPhoto, pickDocument } = useReceiptSources();

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  /** Clears the event, so that the question isn't asked again for the same receipt. */
  const endQuestion = () => setOwnParams({ event: undefined });
  const noteDates = useEffectEvent(() => {
    if (!event) return;
    const isAnswered = isDateIncludePurchaseDate(dates, purchaseDate);
    // The receipt has today's date, so that is the day of purchase.
    if (isAnswered && !purchaseDate)
      dispatch(appliancesSlice.actions.updateApplianceParameters({ macAddress, purchaseDate: isoDay(new Date()) }));
    // After a reload the dates read from the receipt are lost.
    if (isAnswered || event.name !== eventFor(dates)) endQuestion();
  });
  useEffect(() => noteDates(), [event]);

  const takePhotos = useEffectEvent(() => {
    if (!photosData) return;
    setOwnParams({ photosData: undefined });
    keep(photosData.map(({ id, filterUri }) => ({ id, uri: filterUri })));
  });
  useEffect(() => takePhotos(), [photosData]);

  return {
    keep,
    isSaving,
    isKept,
    endKept: () => setIsKept(false),
    eventName: event?.name,
    endQuestion,
    async addPhoto() {
      const uri = await pickPhoto();
      if (!uri) return;
      keep([{ id: uuid(), uri }]);
      const read = await recogniseDates([uri]);
      // Stops if the page was closed, as another appliance may be active by now.
      if (!isOpen.current) return;
      dispatch(actions.storeRecognizedDates(read));
      setOwnParams({ event: { name: eventFor(read) } });
    },
    async addDocument() {
      const uri = await pickDocument();
      if (uri) keep([{ id: uuid(), uri, isPdf: true }]);
    },
  };
}
