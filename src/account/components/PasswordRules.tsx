/*
 * Lists the rules for a password, each with an icon and a colour that tell whether the text keeps
 * it. Nothing is stored: each render runs the rules on the password passed in, so a tick also goes
 * away again when the text stops keeping its rule.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { passwordRules } from '../model/registrationRules';

/** What a new password needs, ticked off while it's typed. */
export function PasswordRules({ password }: { password: string }) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <Box gap={4}>
      {passwordRules.map(({ textKey, holds }) => {
        // One result drives both the icon and the colour, so they can't disagree. A rule that
        // isn't kept yet looks open, not wrong.
        const isKept = holds(password);
        const color = isKept ? colors.kuv_sem_color_sentiment_positive : colors.kuv_sem_color_onSurface_secondary;
        return (
          <Box key={textKey} flexDirection="row" alignItems="center" gap={8}>
            <IconMonochrome
              name={isKept ? 'icon.cross.check' : 'icon.common.icon-radio-blank'}
              size="xs"
              color={color}
            />
            <Typography variant="body_sm_regular" color={color}>
              {translate(textKey)}
            </Typography>
          </Box>
        );
      })}
    </Box>
  );
}
