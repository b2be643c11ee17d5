import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { isoDay } from '@/app/core/dates';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { ParamsOf } from '@/app/core/Routes';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import type { ReceiptPicture } from '@/app/frame/widgets/state/applianceReceiptCases';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { uuid } from '@/notifications/model/uuid';
import { recogniseDates } from '../camera/recogniseDates';
import { useReceiptSources } from '../files/useReceiptSources';
import { isDateIncludePurchaseDate } from '../model/receiptDates';
import { eventFor } from '../model/warningModals';
import { useKeepReceipt } from './useKeepReceipt';

const { actions, selectors } = widgetsSlice;

/**
 * The ways in which an appliance gets a receipt: what the camera hands over, a photo, a document. A receipt that is there
 * already, or may be, is only replaced after a question.
 */
export function useNewReceipt(appliance: ApplianceRecord, isReplacing: boolean) {
  const { macAddress, purchaseDate } = appliance;
  const dispatch = useAppDispatch();
  const route = useKuvRoute<'VirtualWallet'>().params;
  const photos = route.photosData?.map(({ id, filterUri }) => ({ id, uri: filterUri }));
  const [chosen, setChosen] = useState<ReceiptPicture>();
  const isAsking = !!chosen || (isReplacing && !!photos);
  // The dates matter only once the receipt is accepted.
  const event = isAsking ? undefined : route.event;
  const dates = useAppSelector((state) => selectors.getCurrentRecognizeDate(state, macAddress)) ?? [];
  const navigation = useNavigation();
  const { key } = useRoute();
  const setOwnParams = (params: Partial<ParamsOf<'VirtualWallet'>>) => navigation.setParams(params as never);
  const [isKept, setIsKept] = useState(false);
  const { keep, isSaving } = useKeepReceipt(macAddress, () => setIsKept(true));
  const { pickPhoto, pickDocument } = useReceiptSources();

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

  function keepPhotos() {
    if (!photos) return;
    setOwnParams({ photosData: undefined });
    keep(photos);
  }
  const keepFirstPhotos = useEffectEvent(() => {
    if (!isReplacing) keepPhotos();
  });
  useEffect(() => keepFirstPhotos(), [route.photosData, isReplacing]);

  /** Also reads the dates on a photo, as the camera does by itself. */
  async function keepChosen(picture: ReceiptPicture) {
    setChosen(undefined);
    keep([picture]);
    if (picture.isPdf) return;
    const read = await recogniseDates([picture.uri]);
    dispatch(actions.storeRecognizedDates({ macAddress, dates: read }));
    const isOpen = navigation.getState()?.routes.some((page) => page.key === key);
    if (isOpen) setOwnParams({ event: { name: eventFor(read) } });
  }
  const offer = (picture: ReceiptPicture) => (isReplacing ? setChosen(picture) : void keepChosen(picture));

  return {
    /** Waits for the answer whether the new receipt may replace the present one. */
    replacement: isAsking
      ? {
          picture: chosen?.isPdf ? undefined : (chosen ?? photos?.[0])?.uri,
          accept: () => (chosen ? void keepChosen(chosen) : keepPhotos()),
          refuse() {
            setChosen(undefined);
            setOwnParams({ photosData: undefined, event: undefined });
          },
        }
      : undefined,
    keep,
    isSaving,
    isKept,
    endKept: () => setIsKept(false),
    eventName: event?.name,
    dates,
    endQuestion,
    async addPhoto() {
      const uri = await pickPhoto();
      if (uri) offer({ id: uuid(), uri });
    },
    async addDocument() {
      const uri = await pickDocument();
      if (uri) offer({ id: uuid(), uri, isPdf: true });
    },
  };
}
