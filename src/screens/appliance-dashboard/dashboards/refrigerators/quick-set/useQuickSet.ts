/*
 * Supplies the quick set cards, remembers the last program per refrigerator, and sends a program's
 * temperatures. The remembered value lives in device storage and is mirrored in `active`; both
 * setters write storage first and then the state. An active profile takes precedence over it.
 */
import { useEffect, useState } from 'react';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useAsyncStorage } from '@/app/core/useAsyncStorage';
import { useApplianceSection } from '@/appliances/hooks/useApplianceSection';
import { sendProfileTemperatures } from '../profiles/sendProfileTemperatures';
import { useProfileTemperature } from '../profiles/useProfileTemperature';
import { QuickSetCardType, quickSetList, type QuickSetCard, type QuickSetType } from './model/quickSetList';

/**
 * Takes unknown input, as the value may come from storage. A value that isn't among the available
 * programs finds nothing.
 */
const programOf = (value: unknown) => quickSetList.find((card) => card.value === value);

/** A refrigerator's quick sets, and the one that was last used on this device. */
export function useQuickSet(macAddress: string) {
  const dispatch = useAppDispatch();
  const { hasItem, getItem, setItem, removeItem } = useAsyncStorage();
  const { selectedBrandProfile: profile, profileisActive } = useProfileTemperature();
  // A truthy search result means that the section is switched off, and then the profile card is
  // left out.
  const hasProfiles = !useApplianceSection().search('MY_PROFILE_TEMPERATURE');
  const [active, setActive] = useState<unknown>();

  // The MAC address keeps the memories of several refrigerators apart.
  const key = `${AsyncStorageKeys.ACTIVE_QUICK_SET}/${macAddress}`;
  useEffect(() => {
    // A missing item sets undefined, so the choice of the previously shown refrigerator doesn't
    // linger.
    void hasItem(key).then(async (isThere) => setActive(isThere ? await getItem(key) : undefined));
  }, [key, hasItem, getItem]);

  const profileCard: QuickSetCard = {
    typeCard: QuickSetCardType.MY_PROFILE,
    title: profile?.name ?? 'REF.QUICK_SET.MY_PROFILE.TITLE',
    description: profile ? 'REF.QUICK_SET.MY_PROFILE.DESCRIPTION' : 'REF.QUICK_SET.MY_PROFILE.CHOOSE',
    value: profile?.id,
    mixpanelName: 'MyProfile',
  };
  // With 'daily_use' stored and an active profile this is the profile card; once the profile is
  // inactive, it is DAILY_USE again unless the stored value was removed.
  const last = profile && profileisActive ? profileCard : programOf(active);

  return {
    cards: hasProfiles ? [...quickSetList, profileCard] : quickSetList,
    last,
    lastQuickSetTitle: last ? translate(last.title) : '',
    async setQuickSetActiveElement(value: QuickSetType) {
      await setItem(key, value);
      setActive(value);
    },
    async removeQuickSetActiveElement() {
      await removeItem(key);
      setActive(undefined);
    },
    /** Without a value nothing is sent, as a profile sends its temperatures itself. */
    sendQuickSet(value?: QuickSetType) {
      const card = programOf(value);
      if (card) dispatch(sendProfileTemperatures({ fridgeTemp: card.tempSelZ1, freezerTemp: card.tempSelZ2 }, true));
    },
  };
}
