import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { configSlice } from '@/services/configuration/state/configSlice';

/** For how long the cloud keeps a timelapse, where it has said so. */
export function RetentionNote() {
  const days = useAppSelector(configSlice.selectors.getTimelapseRetentionDays);
  if (!days) return null;
  return (
    <Box padding={16} paddingBottom={0}>
      <Typography variant="body_sm_regular" textAlign="center">
        {translate('APP_GALLERY.RETENTION', { days })}
      </Typography>
    </Box>
  );
}
