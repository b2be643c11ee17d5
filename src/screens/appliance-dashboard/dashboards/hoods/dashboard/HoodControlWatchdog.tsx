/*
 * Renders the watchdog's switch row with its icon and texts, and leaves the value and the change
 * to its parent.
 */
import { translate } from '@/app/core/translate';
import { HoodWatchdog } from '@/generated/icons/kitchen';
import { HoodControlCardRow, type HoodControlCardRowProps } from './HoodControlCardRow';

interface Props extends Pick<HoodControlCardRowProps, 'disabled' | 'onDisablePress' | 'state'> {
  watchdog: boolean;
  manageWatchdog: () => void;
}

/**
 * The fixed props follow the spread, so the caller's lock and state can't replace them.
 */
export const HoodControlWatchdog = ({ watchdog, manageWatchdog, ...row }: Props) => (
  <HoodControlCardRow
    {...row}
    icon={HoodWatchdog}
    title={translate('HO.DASHBOARD.WATCHDOGS_TITLE')}
    description={translate('HO.DASHBOARD.WATCHDOGS_DESCRIPTION')}
    value={watchdog}
    onChange={manageWatchdog}
    testID="watchdog"
  />
);
