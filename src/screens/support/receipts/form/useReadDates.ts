import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ReceiptPhoto } from '@/app/frame/widgets/model/ReceiptPhoto';
import { recogniseDates } from '../camera/recogniseDates';
import { dayRead } from '../model/receiptDates';

/**
 * The days of purchase that new photos tell, until the owner has dealt with them. Photos of the camera above the form
 * count once they are handed over.
 */
export function useReadDates(photos: readonly ReceiptPhoto[]) {
  const asked = useRef(new Set<ReceiptPhoto['id']>());
  const [daysOf, setDaysOf] = useState<Record<ReceiptPhoto['id'], string[]>>({});
  const isFocused = useIsFocused();

  const readNew = useEffectEvent(() => {
    for (const { id, filterUri } of photos) {
      if (asked.current.has(id)) continue;
      asked.current.add(id);
      void recogniseDates([filterUri]).then((dates) => setDaysOf((known) => ({ ...known, [id]: dates.map(dayRead) })));
    }
  });
  const ids = photos.map(({ id }) => id).join();
  useEffect(() => {
    if (isFocused) readNew();
  }, [ids, isFocused]);

  // A photo that has gone meanwhile tells nothing.
  const days = isFocused ? photos.flatMap(({ id }) => daysOf[id] ?? []) : [];
  return { days: [...new Set(days)], forget: () => setDaysOf({}) };
}
