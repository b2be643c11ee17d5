/*
 * Shows a card for each appliance whose type equals the one in the route, and opens the dashboard
 * of the card that is tapped. The screen selects only the addresses, and each card reads its own
 * record by address. A change to one appliance's name or model therefore doesn't alter the list
 * itself.
 */
import { shallowEqual } from 'react-redux';
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useNavigateToApplianceDashboard } from '@/appliances/hooks/useNavigateToApplianceDashboard';
import { getApplianceLabel, typeToFullTypeName } from '@/appliances/model/applianceNames';
import { isSP } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { brandLabel } from '../model/factsOf';

/**
 * The record may be missing, so its fields are read with optional chaining. Brand and model are
 * filtered before joining, which leaves no stray space when one of them is absent.
 */
function ModelCard({ macAddress }: { macAddress: string }) {
  const appliance = useApplianceRecord(macAddress);
  const { navigateToApplianceDashboard } = useNavigateToApplianceDashboard();
  // A probe is opened as an accessory and needs its id passed along, with the address standing in
  // when the record has none. For other types undefined is passed and the address alone decides.
  const asProbe = isSP(appliance?.applianceTypeName)
    ? { activeProbeId: appliance?.id ?? macAddress, isAccessory: true }
    : undefined;
  return (
    <CustomPressable onPress={() => navigateToApplianceDashboard(macAddress, asProbe)}>
      <Box
        flexDirection="row"
        alignItems="center"
        gap={12}
        padding={16}
        borderRadius={10}
        backgroundColorKey="kuv_sem_color_surface_containerLow"
      >
        <Box flex={1} gap={2}>
          <Typography variant="body_sm_bold" colorKey="kuv_sem_color_indicator_primary">
            {[brandLabel(appliance?.brand), appliance?.modelName].filter(Boolean).join(' ')}
          </Typography>
          <Typography variant="body_lg_regular">{getApplianceLabel(appliance)}</Typography>
        </Box>
        <Icon.Monochrome name="icon.common.chevron-right" size="md" colorKey="kuv_sem_color_onSurface_primary" />
      </Box>
    </CustomPressable>
  );
}

/** The person's appliances of one type, to choose one from. */
export function ApplianceModelsScreen() {
  const { applianceGroupType } = useKuvRoute<'ApplianceModels'>().params;
  // The filter and map make a new array on every run. shallowEqual compares the addresses one by
  // one, so the screen renders again only when one is added, removed or moved, not at each change
  // in the store.
  const addresses = useAppSelector(
    (state) =>
      Object.values(appliancesSlice.selectors.getAppliances(state))
        .filter(({ applianceTypeName }) => applianceTypeName === applianceGroupType)
        .map(({ macAddress }) => macAddress),
    shallowEqual,
  );
  // A type without a full name falls back to the general word for an appliance. With no matching
  // address the frame gets the empty status.
  return (
    <PageFrame
      title={typeToFullTypeName(applianceGroupType) || translate('GLOBALS.GENERAL.APPLIANCE')}
      status={addresses.length === 0 ? 'empty' : undefined}
      emptyState={{ illustrationName: 'NO_APPLIANCES', title: translate('APPLIANCE_SETTINGS.MODELS.NONE') }}
    >
      <Box gap={12} paddingBottom={20}>
        <Typography variant="title_lg">{translate('APPLIANCE_SETTINGS.MODELS.TITLE')}</Typography>
        <Typography variant="body_md_regular">{translate('APPLIANCE_SETTINGS.MODELS.SUBTITLE')}</Typography>
        {addresses.map((macAddress) => (
          <ModelCard key={macAddress} macAddress={macAddress} />
        ))}
      </Box>
    </PageFrame>
  );
}
