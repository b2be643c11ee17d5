/*
 * Merges the cloud's campaign and the reported firmware status into one banner, for which either
 * is enough. Together they give a single state, which selects the texts, the sign and the value
 * for `usePushesPage`. What a tap does depends on the campaign alone.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { usePushesPage } from '@/_shared/design-system/components/taps/usePushesPage';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { UpdateSign } from '@/generated/icons/firmware';
import { isOtaUpdateInProgress } from '@/services/model/records/OtaCampaign';
import { useIsOtaAvailable } from '../../useIsOtaAvailable';
import { explainUpdating } from './explainUpdating';
import { FirmwareUpdateStatus, useFirmwareUpdateStatus } from './useFirmwareUpdateStatus';

const openUpdate = () => NavigationService.navigate('OtaUpdateNow');

/** Shows an available or running update, from the cloud or started by the appliance itself. */
export function DashboardBannerOta() {
  const { isOtaAvailable, currentOtaCampaign } = useIsOtaAvailable();
  const reportsUpdate = useFirmwareUpdateStatus() === FirmwareUpdateStatus.UPDATING;
  const isShown = isOtaAvailable || reportsUpdate;
  // Without an available campaign, a visible banner can only come from a reported update, so it
  // counts as running. With one, the campaign decides: if it isn't in progress, the state is
  // AVAILABLE even when `reportsUpdate` is true.
  const isRunning = !isOtaAvailable || isOtaUpdateInProgress(currentOtaCampaign);
  const state = isRunning ? 'RUNNING' : 'AVAILABLE';
  // Stays above the early return, as hooks have to run in the same order on every render. A hidden
  // banner passes undefined.
  usePushesPage(isShown ? state : undefined);
  if (!isShown) return null;
  // A running campaign still opens the update page. The explanation is for updates that have no
  // campaign to show.
  return (
    <CustomPressable
      onPress={isOtaAvailable ? openUpdate : explainUpdating}
      style={styles.banner}
      testID="update-banner"
    >
      {isRunning ? <Spinner color={colors.veniceBlu} /> : <UpdateSign size={31} />}
      <View style={styles.texts}>
        <Typography variant="body_md_bold">{translate(`OTA.BANNER.${state}.TITLE`)}</Typography>
        <Typography variant="body_sm_regular">{translate(`OTA.BANNER.${state}.DESCRIPTION`)}</Typography>
      </View>
    </CustomPressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 78,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: 'rgba(10, 100, 139, 0.4)',
    backgroundColor: 'rgba(41, 169, 224, 0.14)',
  },
  texts: { flex: 1 },
});
