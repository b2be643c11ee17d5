/*
 * Draws a titled switch in a card and hands each change back to the caller, who keeps the state.
 * The card holds none itself: it shows the value it's given and asks for the opposite of it,
 * whatever value the switch reports. So the caller has to pass the new value back in for the card
 * to show it.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { LabeledSwitch } from '@/_shared/kuv-ui/components/LabeledSwitch';
import { translate } from '@/app/core/translate';

interface ProbeActivationToggleCardProps {
  isToggleActivated: boolean;
  setIsToggleActivated: (isOn: boolean) => void;
  disabled?: boolean;
  /**
   * RecipeProbeSection uses this to tell in a toast why the switch is locked.
   */
  disabledOnPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The switch for the probe. Its children are shown below it. */
export function ProbeActivationToggleCard(props: ProbeActivationToggleCardProps) {
  const { isToggleActivated, setIsToggleActivated, disabled, disabledOnPress, style, children } = props;
  // One text serves as the visible title and as the switch's name for screen readers.
  const title = translate('OV.COMMON.PROBE');
  return (
    <CardFrame padding={16} gap={12} borderRadiusKey="kuv_sem_border_radius_lg" style={style} testID="probe-card">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Typography variant="body_md_bold">{title}</Typography>
        <LabeledSwitch
          value={isToggleActivated}
          onValueChange={() => setIsToggleActivated(!isToggleActivated)}
          disabled={disabled}
          disabledOnPress={disabledOnPress}
          accessibilityLabel={title}
        />
      </Box>
      {children}
    </CardFrame>
  );
}
