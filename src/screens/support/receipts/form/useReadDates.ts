import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ReceiptPhoto } from '@/app/frame/widgets/model/ReceiptPhoto';
import { dayOf } from '../model/dayOf';
import { recogniseDates } from '../camera/recogniseDates';

/**
 * The dates recognized on new photos, until the person has answered the question about them. Photos count only once
 * the camera has closed.
 */
export function useReadDates(photos: readonly ReceiptPhoto[]) {
  const asked = useRef(new Set<ReceiptPhoto['id']>());
  const [daysOf, setDaysOf] = useState<Record<ReceiptPhoto['id'], string[]>>({});
  const isFocused = useIsFocused();

  const readNew = useEffectEvent(() => {
    for (const { id, filterUri } of photos) {
      if (asked.current.has(id)) continue;
      asked.current.add(id);
      void recogniseDates([filterUri]).then((dates) => {
        const days = dates.flatMap((date) => dayOf(date) ?? []);
        setDaysOf((known) => ({ ...known, [id]: days }));
      });
    }
  });
  const ids = photos.map(({ id }) => id).join();
  useEffect(() => {
    if (isFocused) readNew();
  }, [ids, isFocused]);

  // Ignores photos that were removed meanwhile.
  const days = isFocused ? photos.flatMap(({ id }) => daysOf[id] ?? []) : [];
  return {
    days: [...new Set(days)],
    isReading: photos.some(({ id }) => !daysOf[id]),
    forget: () => setDaysOf((known) => Object.fromEntries(Object.keys(known).map((id) => [id, []]))),
  };
}
