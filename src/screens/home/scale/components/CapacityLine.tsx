/*
 * Heads the garment list with one of two lines. If the capacity is known from the single machine,
 * the line links to the unit settings, since there is nothing to choose. Otherwise it shows the
 * stored capacity as a button: several machines lead to the choice among them, while none, or one
 * without a known capacity, leads to the list of capacities.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { scaleNumber } from '../model/mass';
import { useMaxCapacityVirtualScale } from './useMaxCapacityVirtualScale';

/**
 * The text is lower than 44, so the minimum height keeps the button easy to hit.
 */
const pencil = { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 } as const;

interface CapacityLineProps {
  /**
   * Counts every washing appliance, including those whose capacity is unknown; it matters only
   * while isKnown is false.
   */
  applianceNumber: number;
  /** There is exactly one machine, and its capacity is known from its programs. */
  isKnown: boolean;
}

/** Shows the machine's capacity, with a button to choose it if it isn't known. */
export function CapacityLine({ applianceNumber, isKnown }: CapacityLineProps) {
  // Already converted to the user's unit, so it needs formatting but no further conversion: 8000 g
  // in kg is shown as "8,00 kg".
  const { maxLoadCapacity, unitSymbol } = useMaxCapacityVirtualScale();
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={6} minHeight={44} marginBottom={8}>
      <Typography variant="body_md_regular">
        {translate(isKnown ? 'HUBS.VIRTUAL_SCALE.CHANGE_UNIT_TITLE' : 'HUBS.VIRTUAL_SCALE.CAPACITY')}
      </Typography>
      {isKnown ? (
        <Button.Link
          label={translate('HUBS.VIRTUAL_SCALE.SETTINGS')}
          onPress={() => NavigationService.navigate('HubMeasureUnitEdit')}
        />
      ) : (
        <CustomPressable
          accessibilityHint={translate('GLOBALS.GENERAL.EDIT')}
          onPress={() =>
            NavigationService.navigate(applianceNumber > 1 ? 'HubSelectAppliance' : 'HubLoadCapacitySelect')
          }
          style={pencil}
          testID="scale-capacity"
        >
          <Typography variant="button_linkButton" color={colors.veniceBlu}>
            {`${scaleNumber(maxLoadCapacity)}\u00A0${unitSymbol}`}
          </Typography>
          <IconMonochrome name="icon.common.edit" color={colors.veniceBlu} />
        </CustomPressable>
      )}
    </Box>
  );
}
