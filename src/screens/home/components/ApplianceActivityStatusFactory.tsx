import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { iconStateVariants } from '@/_shared/design-system/model/iconStyles';
import { getApplianceIconHubNew, getWorkingApplianceIconHubNew } from '@/media/icons/model/getApplianceIconHubNew';
import type { WorkingState } from '../model/mapPhaseToCardStatus';

interface ApplianceActivityStatusFactoryProps {
  applianceTypeName?: string;
  seriesVersion?: string;
  workingState: WorkingState;
  /** What it does isn't known at this moment, so nothing moves. */
  isStill?: boolean;
}

/** The icon of an appliance on a tile in the colours of its state. It moves while the appliance works. */
export function ApplianceActivityStatusFactory(props: ApplianceActivityStatusFactoryProps) {
  const { applianceTypeName, seriesVersion, workingState, isStill } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const icon = getApplianceIconHubNew(applianceTypeName, seriesVersion);
  const animation = getWorkingApplianceIconHubNew(applianceTypeName, seriesVersion);
  if (workingState !== 'active' || !animation || isStill) return <Icon.State name={icon} variant={workingState} />;

  const { color, backgroundColor, size, borderRadius } = iconStateVariants(semanticTkn, componentTkn).active;
  return (
    <Box
      width={size}
      height={size}
      borderRadius={borderRadius}
      backgroundColor={backgroundColor}
      alignItems="center"
      justifyContent="center"
    >
      <Icon.WorkingAppliance name={animation} still={<Icon.Monochrome name={icon} size="md" color={color} />} />
    </Box>
  );
}

ApplianceActivityStatusFactory.isIconStateComponent = true;
