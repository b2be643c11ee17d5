/*
 * Shows the success message that ends the setup. It takes no props and has no button, as the
 * surrounding page provides the one that closes the setup.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { Question } from './Question';

export const ShoppingEnd = () => (
  <Box gap={40} alignItems="center">
    <Question title="REF.PROFILE_HABIT.CONFIRMATION_TITLE" />
    <Illustration name="SUCCESS" size="xl" />
    <Typography variant="body_md_regular" textAlign="center">
      {translate('REF.PROFILE_HABIT.CONFIRMATION_DESCRIPTION')}
    </Typography>
  </Box>
);
