/*
 * Stacks an illustration, an explanation and an optional retry button, in white text meant for the
 * page's black background.
 */
import type { ComponentProps } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';

interface WebcamTroubleProps {
  /**
   * Shown as it is, so the caller translates it.
   */
  text: string;
  /**
   * Taken from the component's own props, so the allowed names stay in step with it.
   */
  illustrationName?: ComponentProps<typeof Illustration>['name'];
  /**
   * Without it there's no button, for trouble that another attempt can't solve.
   */
  onRetry?: () => void;
}

/** Why a `WebcamPage` has no picture. */
export const WebcamTrouble = ({ text, illustrationName = 'CAMERA', onRetry }: WebcamTroubleProps) => (
  <Box alignItems="center" gap={16} maxWidth={360} paddingHorizontal={16}>
    <Illustration name={illustrationName} size="lg" />
    <Typography variant="body_md_regular" textAlign="center" color={colors.solidWhite}>
      {text}
    </Typography>
    {onRetry && (
      <Box>
        <Button.Action label={translate('GLOBALS.GENERAL.TRY_AGAIN')} onPress={onRetry} />
      </Box>
    )}
  </Box>
);
