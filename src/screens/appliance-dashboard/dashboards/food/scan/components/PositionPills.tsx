/*
 * Draws a horizontally scrolling row of pills, which screen readers get as a group of radio
 * buttons. The choice belongs to the caller: a press reports the position, and the mark moves once
 * a new `chosenId` comes back.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { SmartInventoryPosition } from '@/services/model/records/foodRecords';
import { nameOfPosition } from '../../places/model/positionNames';
import { CheckMark } from './CheckMark';

interface PositionPillsProps {
  positions: readonly SmartInventoryPosition[];
  /**
   * When it's missing, or is the id of a position that isn't in the list, no pill is marked.
   */
  chosenId?: SmartInventoryPosition['id'];
  onChoose: (position: SmartInventoryPosition) => void;
}

/** The picker for the position of the next scanned products. */
export const PositionPills = ({ positions, chosenId, onChoose }: PositionPillsProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    role="radiogroup"
    accessibilityLabel={translate('REF.SMART_INVENTORY.POSITION')}
    style={styles.strip}
    contentContainerStyle={styles.pills}
  >
    {positions.map((position) => {
      // The comparison is strict, so both ids need the same type: 2 doesn't match '2'.
      const isChosen = position.id === chosenId;
      // Pressing the chosen pill reports it again; there is no way to unchoose it here.
      return (
        <CustomPressable
          key={position.id}
          accessibilityRole="radio"
          accessibilityState={{ checked: isChosen }}
          onPress={() => onChoose(position)}
          style={[styles.pill, isChosen && styles.chosen]}
        >
          {isChosen && <CheckMark color={colors.mineShaft} />}
          <Typography variant="body_sm_bold" color={colors.mineShaft}>
            {nameOfPosition(position)}
          </Typography>
        </CustomPressable>
      );
    })}
  </ScrollView>
);

/**
 * `flexGrow: 0` keeps the strip as high as its pills, where a ScrollView would otherwise fill the
 * free height. The radius of 22 is half the minimum height of 44, which makes the ends round. A
 * chosen pill has 8 instead of 16 at its start, which offsets part of the check mark's width.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  pills: { gap: 16, padding: 16 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    // Stands out from the camera's picture, and from the page of a phone without a camera.
    backgroundColor: colors.solidWhite,
  },
  chosen: { paddingStart: 8, backgroundColor: colors.botticelli },
});
