/*
 * Shows one installer with the buttons that fit the card's status. The card changes nothing
 * itself: presses go to the callbacks of its parent, which also says whether a change is running.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import type { RemoteMonitoringCard } from '@/account/model/remoteMonitoringCards';
import { translate } from '@/app/core/translate';
import { RemoteMonitoringStatus } from '@/services/configuration/model/configEnums';
import type { InstallerProfile } from '@/services/model/records/supportRecords';
import { InstallerProfiles } from './InstallerProfiles';

interface InstallerCardProps {
  card: RemoteMonitoringCard;
  /**
   * True while a change to any of the cards is being saved, not only to this one.
   */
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
  // Every status but AUTHORIZED is presented as a request, so cancelled cards have to be filtered
  // out before they get here.
  const isAllowed = status === RemoteMonitoringStatus.AUTHORIZED;
  // An allowed card has one button, which ends the access; a request has two, to decline or to
  // allow. While a change runs, one button per card shows the loading state: the stop button if
  // allowed, otherwise the allow button.
  return (
    <Box flexGrow={1} padding={16} gap={12} borderRadius={16} backgroundColorKey="kuv_sem_color_surface_containerLow">
      <SectionTitle variant="title_xs">
        {translate(isAllowed ? 'REMOTE_MONITORING.ALLOWED' : 'REMOTE_MONITORING.ASKS')}
      </SectionTitle>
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
