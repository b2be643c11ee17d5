/*
 * Turns the number of days in the configuration state into a small centred sentence. It doesn't
 * request the number itself; useGalleryData does so for the gallery.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { configSlice } from '@/services/configuration/state/configSlice';

/** How long the cloud stores timelapses, if that is known. */
export function RetentionNote() {
  const days = numberOf(useAppSelector(configSlice.selectors.getTimelapseRetentionDays));
  // Zero hides the note as well, so it never speaks of 0 days.
  if (!days) return null;
  return (
    <Box padding={16} paddingBottom={0}>
      <Typography variant="body_sm_regular" textAlign="center">
        {translate('APP_GALLERY.RETENTION', { count: days })}
      </Typography>
    </Box>
  );
}
