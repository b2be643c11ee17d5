/*
 * Lists the contact details of an installer and, below a heading, those of the assistance centre.
 * Both blocks come from the same table of rows, and pressing a phone number or an email address
 * hands the profile it belongs to back to the parent.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { InstallerProfile } from '@/services/model/records/supportRecords';

/**
 * The order here is the order on the card. The const assertion keeps the field names literal, so
 * that they can index a profile.
 */
const rows = [
  { field: 'fullName', icon: 'icon.cross.profile', isLink: false },
  { field: 'company', icon: 'icon.cross.multi-account', isLink: false },
  { field: 'phoneNumber', icon: 'icon.cross.call', isLink: true },
  { field: 'email', icon: 'icon.cross.mail', isLink: true },
] as const;

type OnContact = (profile: InstallerProfile) => void;

/**
 * A row without a value keeps its icon and height but is plain, empty text, so there is never an
 * empty link. Both links pass on the whole profile.
 */
const renderFieldBlock = (profile: InstallerProfile, onContact: OnContact) =>
  rows.map(({ field, icon, isLink }) => (
    <Box key={field} flexDirection="row" alignItems="center" gap={12} minHeight={32}>
      <IconMonochrome name={icon} size="sm" />
      <Box flexShrink={1}>
        {isLink && profile[field] ? (
          <LinkButton label={profile[field]} onPress={() => onContact(profile)} />
        ) : (
          <Typography variant="body_md_regular">{profile[field] ?? ''}</Typography>
        )}
      </Box>
    </Box>
  ));

interface InstallerProfilesProps {
  /**
   * Null and a missing dealer are treated alike: the second block is left out.
   */
  installer: InstallerProfile & { dealer?: InstallerProfile | null };
  onContact: OnContact;
}

/** The installer, and the assistance centre behind them where there is one. */
export const InstallerProfiles = ({ installer, onContact }: InstallerProfilesProps) => (
  <Box>
    {renderFieldBlock(installer, onContact)}
    {installer.dealer && (
      <>
        <Box paddingTop={12} paddingBottom={4}>
          <Typography variant="body_md_regular">{translate('REMOTE_MONITORING.ASSISTANCE_CENTER_PROFILE')}</Typography>
        </Box>
        {renderFieldBlock(installer.dealer, onContact)}
      </>
    )}
  </Box>
);
