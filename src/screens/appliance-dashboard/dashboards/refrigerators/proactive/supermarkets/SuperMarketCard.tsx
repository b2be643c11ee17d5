/*
 * Shows one supermarket as a card that works like a checkbox, with its name, distance, address and
 * a heart. The card keeps no state: the parent says whether it is selected or blocked, and a press
 * only calls back. The same two inputs also decide the colours and the icon.
 */
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { SuperMarketPlace } from '@/services/model/records/HabitProfile';
import { ChoiceCard } from '../ChoiceCard';
import { distanceText } from '../model/proactiveTemperatureUtils';

interface SuperMarketCardProps {
  place: SuperMarketPlace;
  isSelected: boolean;
  /** The reason why it can't be selected. */
  disabledReason?: string;
  onPress: () => void;
}

/**
 * The parent must leave out `disabledReason` for a selected place, as a reason also blocks the
 * press that would deselect it.
 */
export function SuperMarketCard({ place, isSelected, disabledReason, onPress }: SuperMarketCardProps) {
  // Selection is tested first, so a selected card has white text even if a reason is given. The
  // heart uses this colour too, except on a card that is free to be selected, where it is
  // `strongBlue`.
  const color = isSelected ? colors.solidWhite : disabledReason ? colors.doveGrey : colors.mineShaft;
  // Large text gets a second line before the name and the address are cut off.
  const lines = useIsLargeText() ? 2 : 1;
  return (
    <CustomPressable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      isDisabled={!!disabledReason}
      disabledReason={disabledReason}
      onPress={onPress}
    >
      <ChoiceCard isChosen={isSelected}>
        <Box flex={1}>
          <Typography variant="title_sm" color={color} numberOfLines={lines}>
            {place.name}
          </Typography>
          <Box flexDirection="row" alignItems="center" gap={4} marginLeft={-4}>
            <IconMonochrome name={GlyphMap['geolocation-marker']} color={color} />
            <Typography variant="body_md_bold" fontSize={15} color={color}>
              {distanceText(place.distance)}
            </Typography>
            <Typography variant="body_xs_regular" color={color} numberOfLines={lines} style={styles.address}>
              {place.vicinity}
            </Typography>
          </Box>
        </Box>
        <Box width={46} height={46} alignItems="center" justifyContent="center">
          <IconMonochrome
            name={isSelected ? 'icon.common.favorite-fill' : 'icon.common.favorite-outline'}
            size="lg"
            color={isSelected || disabledReason ? color : colors.strongBlue}
          />
        </Box>
      </ChoiceCard>
    </CustomPressable>
  );
}

/**
 * The address takes the width that the icon and the distance leave over, so a long one is
 * shortened instead of pushing them aside.
 */
const styles = StyleSheet.create({ address: { flex: 1, marginLeft: 4 } });
