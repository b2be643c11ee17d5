/*
 * Draws one pressable card per cluster and reports presses to its parent. It keeps no selection of
 * its own, so a card changes only when the parent passes a new selected value.
 */
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Strip } from '@/_shared/design-system/components/layout/Strip';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { clusterTitle } from '../model/clusters';
import { getRightIconFoodForCluster } from './getRightIconFoodForCluster';

interface ClusterCardsProps {
  /**
   * Shown in the given order. Each string is also the React key, so there must be no duplicates.
   */
  clusters: readonly string[];
  selected: string;
  onSelect: (cluster: string) => void;
}

/** A row of dish categories with a single selection. */
export function ClusterCards({ clusters, selected, onSelect }: ClusterCardsProps) {
  return (
    <Strip>
      {clusters.map((cluster) => {
        // If the selected value matches no cluster, no card is checked.
        const isSelected = cluster === selected;
        // Shared by the drawing and the text, so that both stand out against the card's background
        // in either state.
        const color = isSelected ? colors.solidWhite : colors.mineShaft;
        // Needs a capital letter, because JSX would take a lower-case name for a native element.
        const Drawing = getRightIconFoodForCluster(cluster);
        return (
          <CustomPressable
            key={cluster}
            accessibilityRole="radio"
            accessibilityState={{ checked: isSelected }}
            onPress={() => onSelect(cluster)}
            style={[styles.card, isSelected && styles.selected]}
          >
            <Drawing fill={color} />
            <Typography variant="body_sm_bold" textAlign="center" color={color}>
              {clusterTitle(cluster)}
            </Typography>
          </CustomPressable>
        );
      })}
    </Strip>
  );
}

/**
 * The selected style is applied after the card style, so its background colour wins.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 4, width: 104, padding: 10, borderRadius: 10, backgroundColor: colors.solidWhite },
  selected: { backgroundColor: colors.veniceBlu },
});
