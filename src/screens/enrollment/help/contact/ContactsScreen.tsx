/*
 * Lists the ways to reach the support for one appliance, or in general if no appliance is given.
 * Contacts and the mail setting are loaded into the store by `load`, and the page reads them back
 * through selectors. `waysToAssistance` splits the contacts into phones and a link, and each way
 * that exists becomes a row. Phone, chat and mail lead out of the app, while the report opens
 * another screen.
 */
import { useKeptFresh } from '@/_shared/blocks/page-status/useKeptFresh';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { callNumber } from '@/app/core/callNumber';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes, MixpanelSupportTypes } from '@/app/frame/analytics/model/vocabulary';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { modelQueryOf, subjectOf } from '@/screens/support/model/queries';
import { waysToAssistance } from '@/screens/support/model/waysToAssistance';
import { supportSlice } from '@/screens/support/state/supportSlice';
import type { SupportByEmail } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import { pageTexts } from '../../components/pageTexts';
import { useCanReport } from './useContacts';

/**
 * Used for the phone rows only, so that a call is also counted in the analytics. Chat and mail
 * open without such an event.
 */
function call(phone: string) {
  callNumber(phone);
  mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.CONTACT_SUPPORT, supportType: MixpanelSupportTypes.OPERATOR });
}

/**
 * Picks the first mail address among the settings that are objects with `renderMail`. The result
 * is still undefined unless `SUPPORT_APPLIANCE_OFFLINE` is set. With two such entries the second
 * is ignored, and without settings the empty default leads to undefined, which hides the mail row.
 */
function mailOf(settings: SupportByEmail = {}) {
  const shown = Object.values(settings).flatMap((entry) =>
    typeof entry === 'object' && entry.renderMail ? [entry] : [],
  );
  return settings.SUPPORT_APPLIANCE_OFFLINE ? shown[0]?.mail : undefined;
}

const outwards = (onPress: () => void) => ({ iconMonochromeName: 'icon.common.arrow-outward-right', onPress }) as const;

export function ContactsScreen() {
  const dispatch = useAppDispatch();
  const { macAddress } = useKuvRoute<'Contacts'>().params;
  const appliance = useApplianceRecord(macAddress);
  // Stays undefined without an address, and also while the store has no record for it. The
  // contacts are then requested and read without a model.
  const model = macAddress && appliance ? modelQueryOf(appliance) : undefined;
  const assistance = useAppSelector((state) => supportSlice.selectors.getAssistance(state, model));
  const hasFailed = useAppSelector(supportSlice.selectors.hasAnyFailed);
  const mail = useAppSelector((state) => mailOf(configSlice.selectors.getSupportByEmail(state)));
  const canReport = useCanReport();
  const { isLocal, phones, link } = waysToAssistance(assistance);

  // Serves both the refresh and the retry button, so a retry loads the contacts and the mail
  // setting again. Request and selector must use the same `model`, or the page would wait for an
  // answer that it doesn't read.
  function load() {
    dispatch(supportSlice.actions.retrieveAssistance(model));
    dispatch(configSlice.actions.retrieveSupportByEmailConfig());
  }
  // The subject is derived from the model, because the contacts depend on it and the model can
  // change once the record arrives.
  useKeptFresh(load, subjectOf(model));

  // Matters only while there are no contacts. If a later refresh fails, the contacts already
  // loaded stay on the page instead of giving way to an error.
  const waiting = hasFailed ? 'failed' : 'loading';
  return (
    <PageFrame
      title={translate('ENROLLMENT_HELP.CONTACT_SUPPORT')}
      subtitle={translate('ENROLLMENT_HELP.CONTACTS.SUBTITLE')}
      status={assistance ? undefined : waiting}
      onRetry={load}
    >
      {isLocal && <InfoBox.Standalone description={translate('AC.TROUBLESHOOTING.CONTACT_LOCAL')} />}
      <List.Item>
        {phones.map((phone) => (
          <Item.Info
            key={phone}
            title={translate('ENROLLMENT_COMMON.TROUBLESHOOTING.CALL_SUPPORT_TITLE')}
            description={translate('ENROLLMENT_COMMON.TROUBLESHOOTING.CALL_SUPPORT_DESC', { phone })}
            leadingIcon={{ iconMonochromeName: 'icon.cross.call' }}
            trailingAction={outwards(() => call(phone))}
          />
        ))}
        <Item.Info
          isVisible={!!link}
          title={translate('SUPPORT.CONTACTS.WRITE')}
          description={translate('SUPPORT.CONTACTS.WRITE_DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.chat' }}
          trailingAction={outwards(() => void openAddress(link ?? ''))}
        />
        <Item.Info
          isVisible={!!mail}
          title={translate('ENROLLMENT_HELP.CONTACTS.MAIL')}
          description={mail}
          leadingIcon={{ iconMonochromeName: 'icon.cross.mail' }}
          trailingAction={outwards(() => void openAddress(`mailto:${mail}`))}
        />
        <Item.Info
          isVisible={canReport}
          {...pageTexts('ENROLLMENT_HELP.REPORT')}
          leadingIcon={{ iconMonochromeName: 'icon.common.edit' }}
          trailingAction={{
            iconMonochromeName: 'icon.common.chevron-right',
            // The address goes along so that the form starts with issue '1' and reports on this
            // appliance. Without an address it starts with '2' and takes its data from the
            // enrollment.
            onPress: () => NavigationService.navigate('ReportEnrollmentIssueForm', { macAddress }),
          }}
        />
      </List.Item>
    </PageFrame>
  );
}
