/*
 * Draws one filter option as a chip that is switched on and off independently of its neighbours.
 * It holds no state: a press hands over new filters with this option flipped, and the new props
 * then show the result.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { shownName } from '../../model/shownName';
import type { OptionProps } from './OptionProps';

/** A filter chip for a group with multiple choice. */
export const CardOptions = memo(function CardOptions(props: OptionProps) {
  const { item, index, currentFilterId, allFilters, setAllFilters } = props;
  const label = shownName(item.name);
  // An option with a blank name is skipped here and not by the caller, so the indexes of the
  // others stay right.
  if (!label.trim()) return null;
  // The option is found by position, so `index` must be its place in the unfiltered group. Index 1
  // of on, off, off gives on, on, off. The objects are copied, not changed.
  const flipped = allFilters[currentFilterId].map((option, place) =>
    place === index ? { ...option, selected: !option.selected } : option,
  );
  return (
    <CustomPressable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: item.selected }}
      onPress={() => setAllFilters({ ...allFilters, [currentFilterId]: flipped })}
      style={[styles.chip, item.selected && styles.selected]}
      pressableStyle={styles.pressed}
    >
      <Typography variant="body_sm_bold" color={item.selected ? colors.veniceBlu : colors.mineShaft} numberOfLines={1}>
        {label}
      </Typography>
    </CustomPressable>
  );
});

const styles = StyleSheet.create({
  chip: {
    justifyContent: 'center',
    maxWidth: '95%',
    minHeight: 34,
    marginHorizontal: 6,
    marginBottom: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.darkGrey,
    borderRadius: 8,
  },
  selected: { borderColor: colors.transparent, backgroundColor: colors.botticelli },
  pressed: { borderRadius: 8, backgroundColor: colors.lightGrayAlpha2 },
});
