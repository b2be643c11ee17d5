/*
 * Shows a pressable card that starts the demo mode and displays a spinner in place of its arrow
 * until that has ended. The code of the demo is imported on the first press, so the sign-in page
 * doesn't carry it. A failure is logged and then handed to the parent, which has to tell the
 * person.
 */
import { useRef, useState } from 'react';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Spinner } from '@/_shared/design-system/components/Spinner';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { AccessibilityIDs } from '../model/accessibilityIds';

/** The way into the app for who has no account yet. */
export function DemoCard({ onFailure }: { onFailure: () => void }) {
  const dispatch = useAppDispatch();
  const { colors } = useDesignSystem().semanticTkn;
  const [isStarting, setIsStarting] = useState(false);
  // A ref beside the state, because a ref changes at once. Two quick presses can both come before
  // the next render, when isStarting is still false for the second; the ref already turns it away.
  const isPressed = useRef(false);

  const start = async () => {
    if (isPressed.current) return;
    isPressed.current = true;
    setIsStarting(true);
    try {
      // Inside the try, so that a failed import is treated like a failed start.
      const { startDemoMode } = await import('@/appliances/demo/startDemoMode');
      await dispatch(startDemoMode());
    } catch (error) {
      logger.error('[demo]', error);
      onFailure();
    }
    // Reached after success and after a caught failure alike, so the card can be pressed again for
    // another try.
    isPressed.current = false;
    setIsStarting(false);
  };

  return (
    <Box
      testID={AccessibilityIDs.TryDemo}
      accessibilityRole="button"
      accessibilityState={{ busy: isStarting }}
      onPress={() => void start()}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      borderRadiusKey="kuv_sem_border_radius_lg"
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      <Box flex={1} gap={2}>
        <Typography variant="body_md_bold">{translate('CIAM.SIGN_IN.TRY_DEMO')}</Typography>
        <Remark>{translate('CIAM.SIGN_IN.TRY_DEMO_HINT')}</Remark>
      </Box>
      {isStarting ? (
        <Spinner color={colors.kuv_sem_color_accent_primary} />
      ) : (
        <IconMonochrome name="icon.common.arrow-forward" colorKey="kuv_sem_color_accent_primary" />
      )}
    </Box>
  );
}
