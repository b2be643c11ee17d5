/*
 * Requests the statistics of the current appliance and lays them out as a page of sections. The
 * response is keyed by MAC address, and the entry for this appliance goes as figures to every
 * View, together with the request, so that a section can load further data itself. The unit, or
 * else the appliance type, decides which entries of the sections list appear, and the header gets
 * that same filtered list. The names from useNewStatistics decide which sections carry the new
 * badge.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { unitInSight } from '@/appliances/model/laundryUnits';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NewFeatureBanner } from '@/screens/content/banners/components/NewFeatureBanner';
import { EmptyState } from '../components/EmptyState';
import { GraphContainer } from '../components/GraphContainer';
import { OldFiguresNote } from '../components/OldFiguresNote';
import { StatisticsHeader } from '../components/StatisticsHeader';
import { statisticsSlice } from '../state/statisticsSlice';
import { useNewStatistics } from '../useNewStatistics';
import { useStatistics } from '../useStatistics';
import { ProgramsCounterSection } from './components/ProgramsCounterSection';
import { legendsEnergySave } from './model/ecoDelayShare';
import { sections } from './components/sections';

const { actions, selectors } = statisticsSlice;

/**
 * Built once, outside the component, as it depends on no props. The heights double as React keys,
 * so they must stay distinct.
 */
const skeleton = (
  <Box gap={24}>
    {[96, 160, 300].map((height) => (
      <SkeletonBlock key={height} height={height} borderRadiusKey="kuv_sem_border_radius_lg" />
    ))}
  </Box>
);

/** What a washing machine, dryer or dishwasher has done, in the sections that its type has. */
export function LaundryStatisticsScreen() {
  const macAddress = useMacAddress();
  const activeAppliance = useApplianceRecord();
  // Any falsy result becomes undefined, so that the ?? in the filter below can fall back to the
  // appliance type.
  const unit = useFromAppliance(unitInSight) || undefined;
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const unseen = useNewStatistics();

  const request = { macAddress, applianceType: activeAppliance?.applianceTypeName, unit };
  const answer = useStatistics(actions.retrieveStatistics(request), selectors.statistics);
  const figures = answer.figures?.[macAddress];
  // The unit wins over the appliance type: with unit "TD" the dryer sections appear whatever the
  // type says. If neither is known, the empty string matches no section.
  const shown = sections.filter(({ types }) => types.includes(unit ?? request.applianceType ?? ''));

  // The sections need both an appliance record and a programsCounter above zero. A count of 0
  // gives EmptyState just as a missing one does, in demo mode too.
  return (
    <PageFrame title={translate('STATISTICS.TITLE')} status={answer.status} onRetry={answer.retry} skeleton={skeleton}>
      <OldFiguresNote {...answer} />
      <NewFeatureBanner page="STATISTICS" resetMargin />
      {activeAppliance && figures?.programsCounter ? (
        <>
          <StatisticsHeader items={shown} />
          <ProgramsCounterSection
            activeAppliance={activeAppliance}
            statistics={answer.figures}
            isDemoMode={isDemoMode}
            showBadgeNew={unseen.includes('PROGRAMS_COUNTER_STATISTICS')}
          />
          {shown.map(({ feature, title, subTitle, more, energySaving, View }) => (
            <GraphContainer
              key={feature}
              sectionTitle={title}
              sectionSubtitle={subTitle}
              drawerSubtitle={more}
              legenda={energySaving ? legendsEnergySave : undefined}
              showBadgeNew={unseen.includes(feature)}
            >
              <View activeAppliance={activeAppliance} request={request} figures={figures} isDemoMode={isDemoMode} />
            </GraphContainer>
          ))}
        </>
      ) : (
        <EmptyState />
      )}
    </PageFrame>
  );
}
