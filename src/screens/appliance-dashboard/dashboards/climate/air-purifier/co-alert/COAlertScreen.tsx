/*
 * Lists the contact slots made from the stored phone numbers, and opens a drawer for the one that
 * is pressed. Contacts and prefixes are two separate readings: the status of the contacts decides
 * whether the list or a page status is shown, while the prefixes matter only once a slot is
 * pressed. The pressed slot is kept in state and handed to the drawer, which is mounted on the
 * first press and stays mounted while it closes.
 */
import { useState } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { getErrorCode } from '@/appliances/model/applianceErrors';
import { masksOf } from '@/appliances/model/getErrorCodes';
import { Note } from '../../../../components/Note';
import { StaleNote } from '../../../../components/StaleNote';
import { useIsShared } from '../../../../settings/info/useIsShared';
import { Explanation } from '../components/Explanation';
import { useOverlays } from '../components/useOverlays';
import { slotsOf, type ContactSlot } from '../model/contactSlots';
import { DEAD_SENSOR, titleOfError } from '../model/faults';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { useReading } from '../useReading';
import { COAlertContactList } from './COAlertContactList';
import { ContactDrawer } from './ContactDrawer';

/** The contacts that are notified when a purifier detects carbon monoxide. */
export function COAlertScreen() {
  const numbers = useReading('phoneNumbers');
  const prefixes = useReading('allPrefix');
  const stored = useAppSelector(airPurifierSlice.selectors.getPhoneNumbers)?.contacts;
  // Anything but an array, also a value that isn't there yet, counts as no contacts, so `slotsOf`
  // can rely on getting an array.
  const contacts = Array.isArray(stored) ? stored : [];
  const { shown, opening, open, close } = useOverlays<'contact'>(0);
  // Closing doesn't clear it, so the drawer keeps its slot while it's animated away.
  const [edited, setEdited] = useState<ContactSlot>();
  const purpose = useIsShared() ? 'SHARED' : 'DESCRIPTION';
  const isDeaf = masksOf(useFromAppliance(getErrorCode)).includes(DEAD_SENSOR);

  function edit(slot: ContactSlot) {
    // The page shows nothing about prefixes that are still missing, so pressing a slot is the
    // moment to ask for them again; the drawer's dropdown is filled from them.
    if (prefixes.status) prefixes.onRetry();
    setEdited(slot);
    open('contact');
  }
  return (
    <>
      <PageFrame subtitle={translate(`AP.CO_ALERT.${purpose}`)}>
        <InfoBox.Standalone type="warning" description={translate('AP.CO_ALERT.INFO')} />
        {numbers.isStale && <StaleNote />}
        {isDeaf && (
          <Note isProblem title={titleOfError(DEAD_SENSOR, 'AP') ?? ''} description="AP.CO_ALERT.NO_MESSAGES" />
        )}
        <PagePicture name="purifier-co-alert" />
        <InfoBox.Standalone type="warning" description={translate('AP.CO_ALERT.INFO_LIMITS')} />
        {numbers.status ? (
          <PageStatus status={numbers.status} onRetry={numbers.onRetry} />
        ) : (
          <COAlertContactList slots={slotsOf(contacts)} onPress={edit} />
        )}
      </PageFrame>
      {edited && <ContactDrawer key={opening} isVisible={!!shown} slot={edited} onClose={close} />}
      <Explanation title={translate('AP.CO_ALERT.COALERT')} paragraphs={[translate('AP.CO_ALERT.INFO')]} />
    </>
  );
}
