/*
 * Shows a coloured panel with a title, a note and two ways out of the demo. One button dispatches
 * signUpFromDemo, the other stopDemoMode, and the panel itself holds no state. HomeHeader mounts
 * it only in demo mode, so it goes away once that flag is cleared.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useThunkAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { signUpFromDemo, stopDemoMode } from '@/appliances/demo/stopDemoMode';

/** Says what the demo is for, and leads from it to an account of one's own. */
export function DemoNote() {
  const dispatch = useThunkAppDispatch();
  const { colors } = useDesignSystem().semanticTkn;
  // Both texts need the colour that belongs to the indicator background, as the panel doesn't use
  // an ordinary surface colour.
  const color = colors.kuv_sem_color_onIndicator_tertiary;
  // The buttons wrap to a second row when their labels don't fit side by side. Their handlers
  // discard the thunks' results with void, so nothing here waits for them.
  return (
    <Box
      gap={12}
      padding={16}
      backgroundColor={colors.kuv_sem_color_indicator_tertiary}
      borderRadiusKey="kuv_sem_border_radius_lg"
    >
      <Box gap={4}>
        <Typography variant="body_md_bold" color={color}>
          {translate('HUBS.HOME.DEMO_TITLE')}
        </Typography>
        <Typography variant="body_sm_regular" color={color}>
          {translate('HUBS.HOME.DEMO_NOTE')}
        </Typography>
      </Box>
      <Box flexDirection="row" flexWrap="wrap" gap={8}>
        <Button.Action
          size="sm"
          label={translate('CIAM.SIGN_IN.SIGN_UP')}
          onPress={() => void dispatch(signUpFromDemo())}
          testID="sign-up-from-demo"
        />
        <Button.Action
          size="sm"
          variant="secondary"
          label={translate('HUBS.HOME.LEAVE_DEMO')}
          onPress={() => void dispatch(stopDemoMode())}
          testID="leave-demo"
        />
      </Box>
    </Box>
  );
}
