import { ExplainedPage } from '@/_shared/blocks/explained-page/ExplainedPage';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { counterOf, percentageLeft } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { activeApplianceMaintenance } from '@/appliances/maintenance/state/activeApplianceMaintenance';
import { CareFilter } from '@/generated/icons/care';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import { useMaintenanceLoad } from '@/screens/support/maintenance/components/useMaintenanceLoad';
import { useOutcomeToasts } from '@/screens/support/maintenance/components/useOutcomeToasts';
import { ReachNotes } from '../../../../components/ReachNotes';
import { useReach } from '../../../../components/useReach';
import { DetailCard } from '../components/DetailCard';
import { filterLevelOf, filterLevels } from '../model/filterLevels';
import { ArchGauge } from './ArchGauge';
import { SelfCleanCard } from './SelfCleanCard';

function FilterCard() {
  const { colors } = useDesignSystem().semanticTkn;
  const { isKnown, trouble, reload } = useMaintenanceLoad();
  const filter = useAppSelector((state) => counterOf(activeApplianceMaintenance(state), 'filterCleaning'));
  if (!isKnown && !trouble) return <SkeletonRow />;

  const level = filter && filterLevelOf(percentageLeft(filter));
  const showHow = () =>
    NavigationService.navigate(Screen.ApplianceHelp, { tutorial: TutorialParamsApplianceHelp.FILTER_CLEANING });
  return (
    <DetailCard
      icon={CareFilter}
      title={translate('AC.SELF_CLEAN.FILTER')}
      subtitle={trouble ? translate('AC.SELF_CLEAN.FILTER_NOT_LOADED') : level && translate(level.text)}
      linkLabel={translate('GLOBALS.GENERAL.TRY_AGAIN')}
      onDetailPress={trouble && reload}
    >
      {level && (
        <ArchGauge
          value={filter.remaining}
          max={filter.tot}
          color={colors[level.color]}
          figure={String(Math.max(filter.remaining, 0))}
          caption={translate('AC.SELF_CLEAN.DAYS_LEFT', { count: filter.remaining })}
        />
      )}
      <Typography variant="body_md_regular">{translate('AC.SELF_CLEAN.FILTER_INFO')}</Typography>
      <Button.Action
        isFullWidth
        variant="secondary"
        label={translate('AC.SELF_CLEAN.CLEAN_FILTER')}
        onPress={showHow}
      />
    </DetailCard>
  );
}

function Explanation() {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <>
      <ItemCore title={translate('AC.SELF_CLEAN.TITLE')} description={translate('AC.SELF_CLEAN.INFO')} />
      <ItemCore title={translate('AC.SELF_CLEAN.FILTER')} description={translate('AC.SELF_CLEAN.FILTER_INFO')} />
      {filterLevels.map(({ text, color }) => (
        <Box key={text} flexDirection="row" alignItems="center" gap={8}>
          <Box width={12} height={12} borderRadius={6} backgroundColor={colors[color]} />
          <Typography variant="body_sm_regular">{translate(text)}</Typography>
        </Box>
      ))}
    </>
  );
}

/** The layout of the self-cleaning page, with an explanation of its parts and colours. */
const MaintenanceACHeaderView = (page: PageFrameProps) => (
  <ExplainedPage
    {...page}
    isLeftClose
    title={translate('AC.SELF_CLEAN.TITLE')}
    information={{ title: translate('AC.SELF_CLEAN.TITLE'), children: <Explanation /> }}
  />
);

export function MaintenanceAc() {
  const macAddress = useMacAddress();
  useOutcomeToasts();
  return (
    <MaintenanceACHeaderView>
      <ReachNotes macAddress={macAddress} reach={useReach(macAddress)} />
      <SelfCleanCard macAddress={macAddress} />
      <FilterCard />
    </MaintenanceACHeaderView>
  );
}
