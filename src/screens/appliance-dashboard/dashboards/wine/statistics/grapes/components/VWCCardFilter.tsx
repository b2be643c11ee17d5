/*
 * Draws one choice of the type filter: the type's name above its number of bottles and their
 * change. It takes the role of a radio button, whose checked state comes from isSelected, so it
 * relies on its parent to mark one card at a time and to act on the press.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { TypeEntry } from '../../../model/statistics/cellarFigures';
import { WineStatsTypesText } from '../../../model/statistics/typeStats';
import { WineTypesColor } from '../../../model/wineColors';
import { StatsTag, type StatsTagProps } from '../../components/StatsTag';
import { EditableBottle } from './EditableBottle';

interface VWCCardFilterProps extends Pick<StatsTagProps, 'tag'> {
  /**
   * 'ALL' stands for the types together and has no bottle drawn; other types get one in their
   * colour from WineTypesColor.
   */
  type: TypeEntry['type'];
  bottles: number;
  isSelected: boolean;
  onPress: () => void;
}

/** Filters the grapes by a type of wine, and shows its number of bottles. */
export const VWCCardFilter = ({ type, bottles, isSelected, onPress, tag }: VWCCardFilterProps) => (
  <CustomPressable
    accessibilityRole="radio"
    accessibilityLabel={`${translate(WineStatsTypesText[type])}: ${bottles}`}
    accessibilityState={{ checked: isSelected }}
    onPress={onPress}
    style={[styles.card, isSelected && styles.selected]}
    testID={`wine-type-${type}`}
  >
    <Typography variant="body_sm_regular">{translate(WineStatsTypesText[type])}</Typography>
    <View style={styles.row}>
      {type !== 'ALL' && <EditableBottle color={WineTypesColor[type]} />}
      <Typography variant="title_xs">{bottles}</Typography>
      <StatsTag tag={tag} />
    </View>
  </CustomPressable>
);

/**
 * The border is there in both states, white on white until selected, so choosing a card recolours
 * it without changing its size or shifting its neighbours.
 */
const styles = StyleSheet.create({
  card: {
    gap: 4,
    minWidth: 88,
    padding: 12,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: colors.solidWhite,
    backgroundColor: colors.solidWhite,
  },
  selected: { borderColor: colors.veniceBlu },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
