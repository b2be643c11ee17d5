/*
 * Shows a pet's name and microchip code in a panel. It is memoized on the identity of `data`, so
 * it renders again when a parent passes a new pet object, even one with equal contents.
 */
import { memo } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { Pet } from '@/services/model/records/Pet';

/** The data that a vet or a finder of the pet needs. */
export const PetMicrochipInfo = memo(function PetMicrochipInfo({
  data,
}: {
  /**
   * The code isn't checked here: the profile screen leaves the whole panel out if it's empty.
   */
  data: Pick<Pet, 'name' | 'microchipCode'>;
}) {
  return (
    <Box padding={16} gap={2} borderRadius={16} backgroundColorKey="kuv_sem_color_surface_containerLow">
      <Typography variant="body_md_bold">{data.name}</Typography>
      <Typography variant="body_sm_regular">{translate('PET.EDIT_PET.MICROCHIP_CODE')}</Typography>
      <Typography variant="body_md_regular">{data.microchipCode}</Typography>
    </Box>
  );
});
