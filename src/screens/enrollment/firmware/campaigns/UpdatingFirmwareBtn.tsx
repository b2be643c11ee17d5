/*
 * Shows a round button while the active appliance reports that it is updating, and opens an
 * explanation when pressed.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonCircleIcon } from '@/_shared/kuv-ui/components/round-buttons/ButtonCircleIcon';
import { translate } from '@/app/core/translate';
import { ApplianceUpdatingFirmwareSvg } from '@/generated/icons/firmware';
import { explainUpdating, updatingTexts } from './explainUpdating';
import { FirmwareUpdateStatus, useFirmwareUpdateStatus } from './useFirmwareUpdateStatus';

/** A badge at the corner of an appliance's picture, for as long as it updates. */
export function UpdatingFirmwareBtn() {
  // This follows the appliance's own report, not the campaign that the cloud lists.
  if (useFirmwareUpdateStatus() !== FirmwareUpdateStatus.UPDATING) return null;
  return (
    <View style={styles.corner}>
      <ButtonCircleIcon
        noShadow
        svg={<ApplianceUpdatingFirmwareSvg />}
        accessibilityLabel={translate(updatingTexts.headerTitle)}
        onPress={explainUpdating}
      />
    </View>
  );
}

/**
 * Taken out of the layout, so it lies over whatever container the caller puts it in.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', bottom: 0, left: 2 } });
