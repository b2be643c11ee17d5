import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shadows } from '@/_shared/design-system/model/legacyTheme';
import { useAppSelector } from '@/app/core/hooks';
import { useReach } from '../../../components/useReach';
import { useStoredFood } from '../../food/useStoredFood';
import { isRoom } from '../model/RefrigeratorStatus';
import type { ZoneRow, ZoneSection } from '../model/ZoneSection';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { isSetFor } from '../tar-nix/model/tarNixSetting';
import { placeOfZone, switchZoneInventoryOf } from './model/placeOfZone';
import { shownRow, type CardFacts, type ZoneEvent } from './model/shownRow';
import { getSelectedCategoriesTarNix } from './state/tarNixCategories';
import { getZoneWishes } from './state/zoneWishes';
import { useFreezerHasError } from './useFreezerHasError';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';
import { ZoneCardRow } from './ZoneCardRow';

interface ZoneCardProps extends Pick<CardFacts, 'selectedModes'> {
  section: ZoneSection;
  /** `event` is set if a mode prevents the row's normal action. */
  onPress: (row: ZoneRow, event?: ZoneEvent) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

function useCardFacts(zone: string): CardFacts {
  const status = useRefrigeratorStatus();
  const food = useStoredFood(status.macAddress, placeOfZone(status, zone));
  const chosen = useAppSelector(getSelectedCategoriesTarNix);
  const suggestions = useAppSelector(refrigeratorSlice.selectors.getFoodCategoryTemperature);
  // The inventory has no separate place for a drawer inside the fridge.
  const isPartOfPlace = isRoom(zone) || zone === 'chiller' || zone === 'lower';
  return {
    status,
    hasError: useFreezerHasError(),
    isOffline: useReach() === 'OFFLINE',
    selectedCategoriesTarNix: isSetFor(chosen, status, suggestions) ? chosen : [],
    dynamicSwitchZoneInventoryType: switchZoneInventoryOf(status),
    food: isPartOfPlace ? undefined : food,
    wishes: useAppSelector(getZoneWishes),
  };
}

/** A zone of the active refrigerator or freezer, with its settings and its food. */
export function ZoneCard({ section, selectedModes, onPress, containerStyle }: ZoneCardProps) {
  const facts = {
    ...useCardFacts(section.data.find((row) => row.preservationType)?.preservationType ?? section.zone),
    selectedModes,
  };
  const rows = section.data.flatMap((row) => {
    const shown = shownRow(row, facts);
    return shown ? { row, shown } : [];
  });
  const isOnBlue = !facts.isOffline && !facts.hasError;
  const [color, backgroundColor] = isOnBlue
    ? [colors.solidWhite, colors.veniceBlu]
    : [colors.veniceBlu, colors.solidWhite];

  return (
    <View style={[styles.card, { backgroundColor }, containerStyle]} testID={`zoneCard_${section.zone}`}>
      <Typography variant="title_sm" lineHeight={24} headingLevel={2} color={color} style={styles.title}>
        {section.title}
      </Typography>
      {rows.map(({ row, shown }, index) => (
        <Fragment key={row.subType ?? row.type}>
          {index > 0 && <View style={[styles.line, { backgroundColor: color }]} />}
          <ZoneCardRow row={row} shown={shown} isOnBlue={isOnBlue} onPress={() => onPress(row, shown.event)} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, paddingVertical: 8, paddingHorizontal: 15, ...shadows.large },
  title: { marginVertical: 8 },
  line: { height: StyleSheet.hairlineWidth, marginVertical: 2, opacity: 0.7 },
});
