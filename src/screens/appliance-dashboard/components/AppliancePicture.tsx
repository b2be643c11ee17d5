/*
 * Draws an appliance in one of three ways. While it works and an animation exists for it, that
 * animation runs on a round coloured ground; otherwise its picture is shown, or its icon if there
 * is no picture. The picture is looked up by type, brand and series, the icon and the animation
 * only by type and series version.
 */
import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancePictureOf } from '@/media/icons/appliancePictures';
import { getApplianceIconHubNew, getWorkingApplianceIconHubNew } from '@/media/icons/model/getApplianceIconHubNew';

/**
 * Shared by the round ground and the picture, so the space taken stays 120 by 120 when work begins
 * or ends.
 */
const SIZE = 120;
/** Its lines are then as strong as those of the pictures. */
const ICON_SIZE = 78;

/** The appliance as it stands there; while it works, in the colours of work and moving gently. */
export function AppliancePicture({ appliance, isWorking }: { appliance: Appliance; isWorking: boolean }) {
  const { colors } = useDesignSystem().semanticTkn;
  const { applianceTypeName, brand, series, seriesVersion } = appliance;
  const picture = appliancePictureOf(applianceTypeName, brand, series, seriesVersion);
  const icon = getApplianceIconHubNew(applianceTypeName, seriesVersion);
  const animation = getWorkingApplianceIconHubNew(applianceTypeName, seriesVersion);

  // Without an animation, a working appliance looks the same as an idle one.
  if (isWorking && animation) {
    const still = (
      <View style={styles.still}>
        <Icon.Monochrome name={icon} size="power" color={colors.kuv_sem_color_onIndicator_tertiary} />
      </View>
    );
    return (
      <Box
        width={SIZE}
        height={SIZE}
        alignItems="center"
        justifyContent="center"
        backgroundColor={colors.kuv_sem_color_indicator_tertiary}
        borderRadiusKey="kuv_sem_border_radius_round"
      >
        <Icon.WorkingAppliance name={animation} side={ICON_SIZE} still={still} />
      </Box>
    );
  }
  return picture ? (
    createElement(picture, { width: SIZE, height: SIZE, viewBox: '0 0 60 60' })
  ) : (
    <Icon.State name={icon} />
  );
}

/**
 * A transform enlarges only what is drawn; the layout still counts the icon's original size.
 */
const styles = StyleSheet.create({ still: { transform: [{ scale: 1.4 }] } });
