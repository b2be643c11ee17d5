/*
 * Lists phone numbers and a chat link for the active appliance, with the caller's own rows below
 * them. The appliance leads to a model query, the query to the stored assistance, and
 * `waysToAssistance` boils that down to what is rendered. It requests nothing itself, so the rows
 * depend on what the support slice already holds.
 */
import type { ReactNode } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { callNumber } from '@/app/core/callNumber';
import { useAppSelector } from '@/app/core/hooks';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { modelQueryOf } from '../model/queries';
import { waysToAssistance } from '../model/waysToAssistance';
import { supportSlice } from '../state/supportSlice';
import { LeadingRow } from './LeadingRow';

/**
 * The ways to a human who looks after the active appliance, as far as they are known, and further rows after them. Where
 * the maker has no service of its own, nobody would answer.
 */
export function Contacts({ children }: { children?: ReactNode }) {
  // There may be no active appliance. The selector below then gets undefined in place of a model
  // query.
  const appliance = useAppSelector(appliancesSlice.selectors.getActiveAppliance);
  const contacts = useAppSelector((state) =>
    supportSlice.selectors.getAssistance(state, appliance && modelQueryOf(appliance)),
  );
  // `isLocal` wins over everything else: the section then shows a note to contact someone local,
  // and neither phones, link nor `children` are rendered.
  const { isLocal, phones, link } = waysToAssistance(contacts);
  // The section goes away entirely rather than leave a title above nothing. A single phone, a link
  // or a child row is enough to keep it. An element passed as `children` counts even if it renders
  // nothing itself.
  if (!isLocal && phones.length === 0 && !link && !children) return null;
  return (
    <PageSection title={translate('SUPPORT.CONTACTS.TITLE')}>
      {isLocal ? (
        <InfoBox.Standalone description={translate('AC.TROUBLESHOOTING.CONTACT_LOCAL')} />
      ) : (
        <List.Item>
          {phones.map((phone) => (
            <LeadingRow
              key={phone}
              icon="icon.cross.call"
              title={translate('SUPPORT.CONTACTS.CALL')}
              description={phone}
              onPress={() => callNumber(phone)}
            />
          ))}
          {!!link && (
            <LeadingRow
              icon="icon.cross.chat"
              title={translate('SUPPORT.CONTACTS.WRITE')}
              description={translate('SUPPORT.CONTACTS.WRITE_DESCRIPTION')}
              onPress={() => void openAddress(link)}
            />
          )}
          {children}
        </List.Item>
      )}
    </PageSection>
  );
}
