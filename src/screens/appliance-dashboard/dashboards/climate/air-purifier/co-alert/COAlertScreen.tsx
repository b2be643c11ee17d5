import { useState } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { StaleNote } from '../../../../components/StaleNote';
import { Explanation } from '../components/Explanation';
import { useOverlays } from '../components/useOverlays';
import { slotsOf, type ContactSlot } from '../model/contactSlots';
import { airPurifierSlice } from '../state/airPurifierSlice';
import { useReading } from '../useReading';
import { COAlertContactList } from './COAlertContactList';
import { ContactDrawer } from './ContactDrawer';

/** The contacts that are notified when a purifier detects carbon monoxide. */
export function COAlertScreen() {
  const numbers = useReading('phoneNumbers');
  const prefixes = useReading('allPrefix');
  const stored = useAppSelector(airPurifierSlice.selectors.getPhoneNumbers)?.contacts;
  const contacts = Array.isArray(stored) ? stored : [];
  const { shown, opening, open, close } = useOverlays<'contact'>(0);
  const [edited, setEdited] = useState<ContactSlot>();

  function edit(slot: ContactSlot) {
    if (prefixes.status) prefixes.onRetry();
    setEdited(slot);
    open('contact');
  }
  return (
    <>
      <PageFrame status={numbers.status} onRetry={numbers.onRetry} subtitle={translate('AP.CO_ALERT.DESCRIPTION')}>
        {numbers.isStale && <StaleNote />}
        <PagePicture name="purifier-co-alert" />
        <InfoBox.Standalone type="warning" description={translate('AP.CO_ALERT.INFO_LIMITS')} />
        <COAlertContactList slots={slotsOf(contacts)} onPress={edit} />
      </PageFrame>
      {edited && <ContactDrawer key={opening} isVisible={!!shown} slot={edited} onClose={close} />}
      <Explanation title={translate('AP.CO_ALERT.COALERT')} paragraphs={[translate('AP.CO_ALERT.INFO')]} />
    </>
  );
}
