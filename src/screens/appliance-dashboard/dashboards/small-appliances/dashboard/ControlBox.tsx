import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Cover } from '@/_shared/design-system/components/taps/Cover';
import { useIsSeen } from '@/_shared/design-system/components/taps/Shield';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';

interface ControlBoxProps {
  isAtWork: boolean;
  /** It can be stopped already. */
  isStarting?: boolean;
  isSending: boolean;
  /** The reason why the button is disabled. */
  obstacle?: string;
  /** What to see to before the start. */
  caution?: string;
  onPress: () => void;
  children: ReactNode;
}

/** The settings of the manual program, with its start button. On a narrow phone, or with large text, that's below. */
export function ControlBox(props: ControlBoxProps) {
  const { isAtWork, isStarting, isSending, obstacle, caution, onPress, children } = props;
  const stops = isAtWork || !!isStarting;
  // Who presses just when the program ends means to stop it, and whoever taps twice to start it.
  const isMeant = useIsSeen(stops) || isAtWork;
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      alignSelf="stretch"
      gap={12}
      padding={16}
      borderRadiusKey="kuv_sem_border_radius_lg"
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      {children}
      <Box marginLeft="auto">
        <Button.Icon
          variant={stops ? 'dangerPrimary' : 'primaryBrand'}
          iconMonochromeName={stops ? GlyphMap.stop : GlyphMap.play}
          accessibilityLabel={translate(stops ? 'WASHING_CMD&CTRL.COMMANDS.STOP' : 'APPLIANCE_DASHBOARD.START')}
          isDisabled={!!obstacle}
          disabledReason={obstacle}
          isLoading={isSending}
          onPress={() => isMeant && onPress()}
          testID="play-stop"
        />
        {!isMeant && <Cover />}
      </Box>
      {!!caution && (
        <Box width="100%">
          <Typography variant="body_md_bold">{caution}</Typography>
        </Box>
      )}
    </Box>
  );
}
