/*
 * Shows the maintenance page of an air conditioner: notes on its connection, the self-cleaning
 * card and the filter card. The page looks up the unit's address once and hands it to the first
 * two. The filter card takes no address, as it reads the active unit's maintenance counters from
 * the store, and turns the remaining share into a level that decides the text and the gauge's
 * colour.
 */
import { Button } from '@/_shared/design-system/components/button/Button';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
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
import { DetailCard } from '../components/DetailCard';
import { filterLevelOf } from '../model/filterLevels';
import { ArchGauge } from './ArchGauge';
import { MaintenanceACHeaderView } from './MaintenanceACHeaderView';
import { SelfCleanCard } from './SelfCleanCard';

/**
 * Loading has three outcomes: a skeleton while nothing is known, the card with its gauge, or the
 * card with a message and a link to try again. The explanation and the button for the tutorial are
 * there in both forms of the card.
 */
function FilterCard() {
  const { colors } = useDesignSystem().semanticTkn;
  const { isKnown, trouble, reload } = useMaintenanceLoad();
  const filter = useAppSelector((state) => counterOf(activeApplianceMaintenance(state), 'filterCleaning'));
  // A failed load must get past this line, or the skeleton would stay and hide the link that loads
  // again.
  if (!isKnown && !trouble) return <SkeletonRow />;

  // Without a filterCleaning counter there's no level, and both the subtitle and the gauge are
  // left out. An overdue filter can have a negative remainder, which the gauge's figure shows as
  // 0.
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

export function MaintenanceAc() {
  const macAddress = useMacAddress();
  // Called for its effect only; nothing is returned to the page.
  useOutcomeToasts();
  return (
    <MaintenanceACHeaderView>
      <ReachNotes macAddress={macAddress} />
      <SelfCleanCard macAddress={macAddress} />
      <FilterCard />
    </MaintenanceACHeaderView>
  );
}
