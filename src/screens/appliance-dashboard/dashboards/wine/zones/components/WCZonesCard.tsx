/*
 * Lays out the cellar's zones in one pressable card that opens the SetPrograms page. Whether the
 * cellar has a single zone determines the sections, their labels and the accessibility hint. The
 * unit is read once here and handed to each zone.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useTemperatureUnit } from '@/appliances/hooks/useTemperatureUnit';
import { getIsMonoZone } from '../../state/wineSelectors';
import { sectionsOf, titleOfZones } from '../model/zones';
import { WCZoneTemperature } from './WCZoneTemperature';

/** The zones side by side, with a link to their settings. */
export function WCZonesCard() {
  const isMonoZone = useAppSelector(getIsMonoZone);
  const unit = useTemperatureUnit();
  const isLargeText = useIsLargeText();
  // With large text the row style is left out, so the zones stack instead of sharing the width. A
  // rule comes before each zone but the first, so a single zone has none. The Fragment carries the
  // key because rule and zone are siblings.
  return (
    <CustomPressable
      accessibilityHint={translate(titleOfZones(isMonoZone))}
      onPress={() => NavigationService.navigate('SetPrograms')}
      style={styles.card}
      testID="set-programs"
    >
      <View style={[styles.zones, !isLargeText && styles.row]}>
        {sectionsOf(isMonoZone).map((section, index) => (
          <Fragment key={section}>
            {index > 0 && <View style={styles.rule} />}
            <WCZoneTemperature section={section} unit={unit} isMonoZone={isMonoZone} />
          </Fragment>
        ))}
      </View>
      <IconMonochrome name="icon.common.chevron-right" />
    </CustomPressable>
  );
}

/**
 * The rule has a minimum of 1 in both directions and stretches across the other axis, so the same
 * style draws an upright line in a row and a level one in a column.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.solidWhite,
  },
  zones: { flex: 1, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  rule: { alignSelf: 'stretch', minWidth: 1, minHeight: 1, backgroundColor: colors.alto },
});
