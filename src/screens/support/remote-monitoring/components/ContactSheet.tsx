/*
 * Offers to call or write to the installer or assistance centre whose profile is passed in, and
 * stays hidden while there is none.
 */
import { List } from '@/_shared/design-system/components/items/List';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { callNumber } from '@/app/core/callNumber';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import type { InstallerProfile } from '@/services/model/records/supportRecords';
import { LeadingRow } from '../../components/LeadingRow';

interface ContactSheetProps {
  profile?: InstallerProfile;
  onClose: () => void;
}

export function ContactSheet({ profile, onClose }: ContactSheetProps) {
  // The profile is undefined while the sheet is closed, so the fields are read from an empty
  // object then.
  const { fullName, company, phoneNumber, email } = profile ?? {};
  return (
    <BottomSheet.Standard isVisible={!!profile} title={fullName || company || ''} onClose={onClose}>
      <List.Item>
        {!!phoneNumber && (
          <LeadingRow
            icon="icon.cross.call"
            title={translate('REMOTE_MONITORING.CALL')}
            description={phoneNumber}
            onPress={() => callNumber(phoneNumber)}
          />
        )}
        {!!email && (
          <LeadingRow
            icon="icon.cross.mail"
            title={translate('REMOTE_MONITORING.WRITE')}
            description={email}
            onPress={() => void openAddress(`mailto:${encodeURIComponent(email).replace('%40', '@')}`)}
          />
        )}
      </List.Item>
    </BottomSheet.Standard>
  );
}
