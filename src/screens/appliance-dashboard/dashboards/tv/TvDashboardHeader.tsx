/*
 * Shows the television's state at the top of its dashboard, as text and as a drawing. The status
 * comes from the parent, while app, channel, volume and mute are read from the reported
 * parameters. These details appear only while the status is "WORKING".
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { ApplianceHero } from '@/appliances/components/hero/ApplianceHero';
import { useParameter } from '@/appliances/hooks/useParameter';
import { TvApp } from '@/appliances/model/tvKeys';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import { UpdatingFirmwareBtn } from '@/screens/enrollment/firmware/campaigns/UpdatingFirmwareBtn';
import type { TvStatus } from './model/TvStatus';

/**
 * The record type demands a look for each status, so a new one doesn't compile until it's added
 * here.
 */
const looks: Record<TvStatus, ApplianceState> = {
  OFF: 'offline',
  ON: 'working',
  STAND_BY: 'idle',
  WORKING: 'working',
  ERROR: 'faulty',
};

interface TvDashboardHeaderProps {
  macAddress: string;
  status: TvStatus;
  isStale: boolean;
}

/**
 * Translates the reported number back into the app's name, comparing both as text. A missing or
 * unknown number becomes "NONE", for which the header shows the channel instead of an app.
 */
const appNamed = (number: string | undefined) =>
  (Object.keys(TvApp) as TvApp[]).find((name) => String(TvApp[name]) === number) ?? 'NONE';

/** The current app and the volume. */
export function TvDashboardHeader({ macAddress, status, isStale }: TvDashboardHeaderProps) {
  const app = appNamed(useParameter('displayedApp', macAddress));
  // `||` also replaces an empty text with the dashes, which `??` would let through. A volume of
  // "0" is a non-empty text and stays.
  const channel = useParameter('channel', macAddress) || '--';
  const volume = useParameter('volume', macAddress) || '--';
  const isMuted = useParameter('muteStatus', macAddress) === '1';
  const isOn = status === 'WORKING';
  return (
    <ApplianceHero
      type="TV"
      state={looks[status]}
      status={translate(`TV.STATUS.${status}`)}
      isStale={isStale}
      figure={isOn ? (app === 'NONE' ? translate('TV.CHANNEL', { channel }) : translate(`TV.APP.${app}`)) : undefined}
      facts={
        isOn && (
          <Typography variant="body_sm_regular" testID="tv-volume">
            {isMuted ? translate('TV.MUTED') : translate('TV.VOLUME', { volume })}
          </Typography>
        )
      }
      aside={
        <View>
          <ApplianceDrawing type="TV" state={looks[status]} size={113} isStill={isStale} />
          <View style={styles.badge}>
            <UpdatingFirmwareBtn />
          </View>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', bottom: 0, start: 0, width: 48, height: 48, pointerEvents: 'box-none' },
});
