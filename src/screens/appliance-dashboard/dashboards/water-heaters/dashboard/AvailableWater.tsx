/*
 * Shows how much hot water is left as a row with a battery-like icon and a percentage. The
 * percentage is derived from the heater's reported water level, and it alone decides the icon and
 * its tint. A tap on the row opens a sheet that explains the value. If no percentage can be given,
 * nothing is rendered at all.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { BesideText } from '@/_shared/design-system/components/items/BesideText';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';
import {
  BatteryEmpty,
  BatteryFull,
  BatteryFullMid,
  BatteryLow,
  BatteryMid,
  BatteryMidLow,
} from '@/generated/icons/waterHeater';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { isInError } from '@/appliances/model/applianceErrors';
import { isWH } from '@/appliances/model/ApplianceType';
import { isR9 } from '../model/heaterModels';
import { getWaterPercentage, waterLook, waterTints } from '../model/water';

/**
 * Looked up by the icon name that waterLook returns, so the keys have to match its names.
 */
const icons = { BatteryEmpty, BatteryLow, BatteryMidLow, BatteryMid, BatteryFullMid, BatteryFull };

/** The amount of hot water in the tank. Hidden if the heater doesn't measure it, or is an electric one with a fault. */
export function AvailableWater({ macAddress }: { macAddress: string }) {
  // Outlives a hidden row, because the component stays mounted: if the connection drops while the
  // sheet is open, both disappear, and both come back with the connection.
  const [isExplained, setIsExplained] = useState(false);
  const percent = useFromAppliance((heater) => {
    // The last reported level may be out of date without a connection, so it isn't shown.
    if (heater?.connectionStatus?.category !== 'CONNECTED') return undefined;
    // The fault matters for one kind of heater alone: where isWH is false, the level is still
    // shown during an error.
    const isKnown = !isR9(heater) && !(isWH(heater.applianceTypeName) && isInError(heater));
    return isKnown ? getWaterPercentage(heater.lastShadow?.parameters?.waterLevel?.parNewVal) : undefined;
  }, macAddress);
  // Compares with undefined, because 0 is a valid amount and an empty tank must still be shown.
  // The return has to stay below the hooks, which React needs in the same order on every render.
  if (percent === undefined) return null;

  const { icon, color } = waterLook(percent);
  const WaterIcon = icons[icon];
  const title = translate('HPWH.CMD&CTRL.AVAILABLE_WATER_HEADER');
  return (
    <>
      <Box
        accessibilityRole="button"
        accessibilityLabel={`${title}, ${withUnit(percent, '%')}`}
        onPress={() => setIsExplained(true)}
        backgroundColorKey="kuv_sem_color_surface_containerLow"
        borderRadiusKey="kuv_sem_border_radius_lg"
        style={styles.row}
        testID="available-water"
      >
        <View style={[styles.icon, { backgroundColor: waterTints[color] }]}>
          <WaterIcon />
        </View>
        <BesideText text={<Typography variant="body_md_regular">{title}</Typography>} style={styles.title}>
          <Typography variant="title_sm">{withUnit(percent, '%')}</Typography>
        </BesideText>
      </Box>
      <BottomSheet.Standard
        isVisible={isExplained}
        onClose={() => setIsExplained(false)}
        title={title}
        description={translate('HPWH.CMD&CTRL.AVAILABLE_WATER_DESCRIPTION')}
      />
    </>
  );
}

/**
 * The title takes the free width, which pushes the percentage to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 12, padding: 8, paddingEnd: 16 },
  icon: { borderRadius: 12 },
  title: { flex: 1 },
});
