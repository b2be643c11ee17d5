/*
 * Draws a transparent tile with three still pictures that opens the choice of an appliance type.
 * The translated title is both the visible text and the label for screen readers.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { TileButton } from '@/_shared/kuv-ui/components/tiles/TileButton';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';

/**
 * Each type is also the React key of its picture, so none may occur twice. `as const` keeps them
 * as literal types rather than plain strings.
 */
const pictured = ['WM', 'OV', 'REF'] as const;

/** The last card of a list, which leads to the enrollment of a further appliance. */
export function AddApplianceTile() {
  const title = translate('MY_APPLIANCES.DASHBOARD.ADD_APPLIANCE');
  return (
    <TileButton
      title={title}
      backgroundColor="transparent"
      onPress={() => NavigationService.navigate('SelectApplianceType')}
      accessibilityLabel={title}
      testID="AddApplianceBtn"
    >
      <Box flexDirection="row">
        {pictured.map((type) => (
          <ApplianceDrawing key={type} type={type} size={48} isStill />
        ))}
      </Box>
    </TileButton>
  );
}
