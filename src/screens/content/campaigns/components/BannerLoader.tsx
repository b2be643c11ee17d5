import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { translate } from '@/app/core/translate';

/** Stands in the banner's place while a coupon is being claimed. */
export const BannerLoader = ({ colors: [ground, lines] }: { colors: readonly [string, string] }) => (
  <Box
    gap={12}
    padding={24}
    alignItems="center"
    style={{ backgroundColor: ground }}
    accessibilityRole="progressbar"
    accessibilityLabel={translate('CAMPAIGNS.CLAIMING')}
  >
    <SkeletonBlock width="70%" height={24} borderRadius={12} style={{ backgroundColor: lines }} />
    <SkeletonBlock width="45%" height={16} borderRadius={8} style={{ backgroundColor: lines }} />
  </Box>
);
