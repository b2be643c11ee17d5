import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { RemoteMonitoringCard } from '@/account/model/remoteMonitoringCards';
import { translate } from '@/app/core/translate';
import { RemoteMonitoringStatus } from '@/services/configuration/model/configEnums';
import type { InstallerProfile } from '@/services/model/records/supportRecords';

const rows = [
  { field: 'fullName', icon: 'icon.cross.profile', isLink: false },
  { field: 'company', icon: 'icon.cross.multi-account', isLink: false },
  { field: 'phoneNumber', icon: 'icon.cross.call', isLink: true },
  { field: 'email', icon: 'icon.cross.mail', isLink: true },
] as const;

type OnContact = (profile: InstallerProfile) => void;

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
  installer: InstallerProfile & { dealer?: InstallerProfile | null };
  onContact: OnContact;
}

/** The installer, and the assistance centre behind them where there is one. */
const InstallerProfiles = ({ installer, onContact }: InstallerProfilesProps) => (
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

interface InstallerCardProps {
  card: RemoteMonitoringCard;
  isChanging: boolean;
  onContact: (profile: InstallerProfile) => void;
  onAllow: () => void;
  /** Declines a request, or ends what has been allowed. */
  onCancel: () => void;
}

export function InstallerCard({
  card: { status, installer },
  isChanging,
  onContact,
  onAllow,
  onCancel,
}: InstallerCardProps) {
  const isAllowed = status === RemoteMonitoringStatus.AUTHORIZED;
  return (
    <Box flexGrow={1} padding={16} gap={12} borderRadius={16} backgroundColorKey="kuv_sem_color_surface_containerLow">
      <Typography variant="title_xs" headingLevel={2}>
        {translate(isAllowed ? 'REMOTE_MONITORING.ALLOWED' : 'REMOTE_MONITORING.ASKS')}
      </Typography>
      <Box flexGrow={1}>{installer && <InstallerProfiles installer={installer} onContact={onContact} />}</Box>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="flex-end" gap={8}>
        <Button.Action
          label={translate(isAllowed ? 'REMOTE_MONITORING.STOP' : 'REMOTE_MONITORING.DECLINE')}
          variant={isAllowed ? 'secondary' : 'ghost'}
          isLoading={isChanging && isAllowed}
          isDisabled={isChanging}
          onPress={onCancel}
        />
        {!isAllowed && (
          <Button.Action
            label={translate('REMOTE_MONITORING.ALLOW')}
            variant="secondary"
            isLoading={isChanging}
            onPress={onAllow}
          />
        )}
      </Box>
    </Box>
  );
}
