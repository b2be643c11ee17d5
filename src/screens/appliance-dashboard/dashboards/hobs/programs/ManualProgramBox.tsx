import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { PointingHand } from '@/generated/icons/hob';

/** The whole box is pressed, not only its arrow. */
export const ManualProgramBox = ({ onPress }: { onPress: () => void }) => (
  <CardFrame
    borderRadiusKey="kuv_sem_border_radius_lg"
    backgroundColorKey="kuv_sem_color_indicator_tertiary"
    onPress={onPress}
    testID="manual-program"
  >
    <Box flexDirection="row" alignItems="center" gap={12} padding={16}>
      <IconMonochrome name={PointingHand} size="lg" colorKey="kuv_sem_color_accent_primary" />
      <Box flex={1} gap={2}>
        <Typography variant="body_md_bold">{translate('IH.COMMON.MANUAL_PROGRAM')}</Typography>
        <Typography variant="body_sm_regular" numberOfLines={3}>
          {translate('IH.COMMON.MANUAL_PROGRAM_DESC')}
        </Typography>
      </Box>
      <IconMonochrome name="icon.common.arrow-forward" colorKey="kuv_sem_color_accent_primary" />
    </Box>
  </CardFrame>
);
