import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { LabeledSwitch } from '@/_shared/kuv-ui/components/LabeledSwitch';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import { TargetTemperature } from './TargetTemperature';
import type { RecipeProbe } from './useRecipeProbe';

interface ProbeActivationToggleCardProps {
  isToggleActivated: boolean;
  setIsToggleActivated: (isOn: boolean) => void;
  disabled?: boolean;
  disabledOnPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The switch for the probe. Its children are shown below it. */
function ProbeActivationToggleCard(props: ProbeActivationToggleCardProps) {
  const { isToggleActivated, setIsToggleActivated, disabled, disabledOnPress, style, children } = props;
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

interface RecipeProbeSectionProps {
  probe: RecipeProbe;
  disabledSwitch: boolean;
}

const text = (name: string) => translate(`RECIPE_PAGE.PROBE.${name}`);

/** For an appliance with one probe: whether the recipe is cooked with it. */
export function RecipeProbeSection({ probe, disabledSwitch }: RecipeProbeSectionProps) {
  const { probeStatus, isWiredProbeConnected, isProbeWireless } = probe;
  const { toastMessageV2 } = useNotification();
  const howToInsert = isProbeWireless ? 'TIP_WIRELESS' : 'TIP';
  return (
    <ProbeActivationToggleCard
      isToggleActivated={probeStatus}
      setIsToggleActivated={(isOn) => probe.choose({ isOn })}
      disabled={disabledSwitch}
      disabledOnPress={() => toastMessageV2('', { text: text(isWiredProbeConnected ? 'PLUGGED_IN' : 'OFFLINE') })}
    >
      <Typography variant="body_sm_regular">{text(probeStatus ? howToInsert : 'BY_TIME')}</Typography>
      <TargetTemperature celsius={probe.targetTemperature} />
    </ProbeActivationToggleCard>
  );
}
