import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';

/** Stands above each start button: the app can switch a zone on, but not off. */
export const OnlyNearby = () => (
  <Typography variant="body_md_bold" textAlign="center">
    {translate('IH.START.ONLY_NEARBY')}
  </Typography>
);
