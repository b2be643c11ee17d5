/*
 * Shows where a food is best kept: the name of its zone above a still drawing of the fridge,
 * followed by a tip. The two parts don't depend on each other, so an entry may show both, one or
 * neither.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import type { FoodLocatorEntry } from '@/services/model/records/foodRecords';
import { openFridge } from './model/openFridge';
import { placeName } from './model/placeName';

export function BestPosition({ entry: { zone, description } }: { entry: FoodLocatorEntry }) {
  // Decides about the heading and the drawing together: for a zone without a name, openFridge
  // isn't even called.
  const name = placeName(zone);
  // The fragment makes both parts direct children of the caller's container, which therefore sets
  // the space between them.
  return (
    <>
      {name && (
        <Box gap={8}>
          <Typography variant="body_md_bold" color={colors.tundora}>
            {name}
          </Typography>
          <Box alignItems="center" padding={10} borderRadius={16} backgroundColor={colors.lightGray}>
            <ApplianceDrawing type="REF" drawing={openFridge(zone)} size={230} isStill />
          </Box>
        </Box>
      )}
      {!!description && (
        <Box>
          <Typography variant="body_md_bold" color={colors.tundora} fontSize={15} headingLevel={3}>
            {translate('REF.FOOD_LOCATOR.TIP')}
          </Typography>
          <Typography variant="body_md_regular" color={colors.tundora}>
            {translate(description)}
          </Typography>
        </Box>
      )}
    </>
  );
}
