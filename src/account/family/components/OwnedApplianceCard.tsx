/*
 * Presents an appliance by picture, name, kind and a line about its owner. The kind is looked up
 * by the appliance's type, and both the picture and the second line depend on whether it is found.
 * The owner's line comes finished from the parent.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Typography } from '@/_shared/design-system/components/Typography';
import { Glyph } from '@/_shared/kuv-ui/components/visuals/Glyph';
import { ht } from '@/app/frame/translations/ht';
import type { Appliance } from '@/appliances/model/Appliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { getApplianceIconHubNew } from '@/media/icons/model/getApplianceIconHubNew';
import { applianceKinds } from '../model/applianceKinds';

interface OwnedApplianceCardProps {
  appliance: Appliance;
  /** What there is to say about its owner. */
  owner: string;
}

/** An appliance with who owns it. */
export function OwnedApplianceCard({ appliance, owner }: OwnedApplianceCardProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const { applianceTypeName, seriesVersion } = appliance;
  // Undefined for a type that applianceKinds doesn't list. The card then takes a monochrome icon
  // chosen by type and series, and leaves out the kind's line.
  const kind = applianceKinds.find(({ type }) => type === applianceTypeName);
  // Shared by the kind's and the owner's lines, which sets both back behind the name.
  const color = colors.kuv_sem_color_onSurface_secondary;
  const name = getApplianceLabel(appliance);
  // Left out below when it equals the label, so an appliance that is simply called by its kind
  // doesn't show the same words twice.
  const kindName = kind && ht(kind.nameKey);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      borderRadiusKey="kuv_sem_border_radius_lg"
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      <Box width={40} alignItems="center">
        {kind ? (
          <Glyph name={kind.icon} style={{ fontSize: 44 }} />
        ) : (
          <Icon.Monochrome name={getApplianceIconHubNew(applianceTypeName, seriesVersion)} size="md" />
        )}
      </Box>
      <Box flex={1} gap={2}>
        <Typography variant="body_md_bold" numberOfLines={2}>
          {name}
        </Typography>
        {!!kindName && kindName !== name && (
          <Typography variant="body_sm_regular" color={color}>
            {kindName}
          </Typography>
        )}
        <Typography variant="body_sm_regular" color={color}>
          {owner}
        </Typography>
      </Box>
    </Box>
  );
}
