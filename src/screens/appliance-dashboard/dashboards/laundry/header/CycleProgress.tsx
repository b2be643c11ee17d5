/*
 * Shows how far a program has come, as a bar and as a row of stage names. The bar uses the
 * percentage that the header passes on, while the stages are worked out from the running command's
 * parameters and the phase that the appliance reports. The two are independent, so the stages can
 * appear while the percentage is still unknown, and the bar while the stages are still loading.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import { ProgressBar } from '@/_shared/design-system/components/progress/ProgressBar';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { unitValue } from '@/appliances/model/laundryStatus';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { stagesOf } from '../model/laundryKinds';
import { getLacksPrograms, getRunningCycle, type DashboardFacts } from '../state/dashboardFacts';

/** The progress bar of the program, with its completed and remaining stages. */
export function CycleProgress({ facts, progress }: { facts: DashboardFacts; progress: number | null }) {
  const accent = useDesignSystem().semanticTkn.colors.kuv_sem_color_onIndicator_tertiary;
  const parameters = useAppSelector((state) => getRunningCycle(state, facts.macAddress)?.parameters);
  // This is the appliance's own code for the step within the program, not the dashboard phase in
  // the facts.
  const prPhase = useFromAppliance((appliance) => unitValue(appliance, 'prPhase'));
  const areStagesLate = useAppSelector((state) => getLacksPrograms(state, facts.macAddress));
  // The unit's prefix is removed first, so that stagesOf finds the same names for a single
  // appliance and for a unit of a combined one. Without a known command it gets an empty object.
  const { names, current } = stagesOf(facts.applianceType, withoutUnit(parameters ?? {}), prPhase);

  // For a program without a percentage: a moving bar would suggest that a paused one goes on.
  const unmeasured = facts.phase === 'PAUSE' ? 'default' : 'inProgressIndeterminate';
  // Stages need at least two names and a known current one. With three names and current = 1, the
  // first gets a check, the second is bold and coloured, and the third is plain. Otherwise a
  // placeholder holds the space while the programs are missing, and nothing is drawn once they are
  // there.
  return (
    <View style={styles.progress} testID="RemainingTime">
      <ProgressBar
        state={progress === null ? unmeasured : 'inProgressDeterminate'}
        progress={progress ?? undefined}
        accessibilityLabel={translate('LAUNDRY.PROGRESS')}
      />
      {names.length > 1 && current >= 0 ? (
        <View style={styles.stages}>
          {names.map((name, place) => (
            <View key={name} style={styles.stage}>
              {place < current && <IconMonochrome name="icon.common.check" size="xs" color={accent} />}
              <Typography
                variant={place === current ? 'body_sm_bold' : 'body_sm_regular'}
                color={place === current ? accent : undefined}
              >
                {translate(`LAUNDRY.STAGE.${name}`)}
              </Typography>
            </View>
          ))}
        </View>
      ) : (
        areStagesLate && <SkeletonBlock height={20} borderRadiusKey="kuv_sem_border_radius_md" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  progress: { alignSelf: 'stretch', gap: 8 },
  stages: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  stage: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
