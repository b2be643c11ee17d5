/*
 * Shows the report of one finished cooking, found by the start time in the route among the reports
 * of the open probe. The screen handles the lookup, the favourite button and the empty state,
 * while Report lays out the curve, the detail rows and the guided selections. The report is read
 * from the store on each state change, so a toggled favourite shows up without local state.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '@/_shared/kuv-ui/components/visuals/IconSvgChar';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { ProbePage } from '../components/ProbePage';
import { useOpenProbeId, useScale } from '../components/useProbe';
import { buildCurve, courseOf, detailRows } from '../model/cookingReport';
import type { TempScale } from '../model/Probe';
import type { ProbeProgram } from '../model/ProbeProgram';
import { probeSelectors } from '../state/accessoriesSlice';
import { toggleFavourite } from '../state/cookings';
import { GuidedDetails } from './GuidedDetails';
import { TemperatureCurve } from './TemperatureCurve';

/**
 * Expects a report that exists; the screen checks this before rendering it. The titles of the
 * detail rows serve as React keys, so they have to differ from each other.
 */
function Report({ report, scale }: { report: ProbeProgram; scale: TempScale }) {
  // The samples, peak, start and unit come from a single courseOf call, so the curve is built from
  // values that belong together.
  const { samples, peak, start, unit } = courseOf(report);
  return (
    <>
      <TemperatureCurve
        points={buildCurve(samples, peak, start, report, unit)}
        goal={report.targetTemperature}
        scale={scale}
      />
      <Box
        paddingHorizontal={16}
        borderRadiusKey="kuv_sem_border_radius_lg"
        backgroundColorKey="kuv_sem_color_surface_containerLow"
      >
        {detailRows(report, scale).map(({ title, subTitle, iconName }, place) => (
          <View key={title} style={[styles.row, place > 0 && styles.divided]}>
            <View style={styles.icon}>
              <IconSvgChar iconName={iconName} width={40} color={colors.mineShaft} />
            </View>
            <View style={styles.texts}>
              <Typography variant="body_sm_regular">{translate(title)}</Typography>
              <Typography variant="body_md_bold">{subTitle}</Typography>
            </View>
          </View>
        ))}
      </Box>
      <GuidedDetails report={report} scale={scale} />
    </>
  );
}

export function ProbeCookingReportScreen() {
  // The start time identifies a report within its probe. It is used for the lookup and for
  // toggling the favourite, so both act on the same cooking.
  const { startTimeStamp } = useKuvRoute<'ProbeCookingReport'>().params;
  const dispatch = useAppDispatch();
  const id = useOpenProbeId();
  const scale = useScale(id);
  // Gives `undefined` when no report has this start time, for example after it was removed. The
  // page then shows its empty state and gets no drawer type.
  const report = useAppSelector((state) =>
    probeSelectors.getReportsOf(state, id).find((known) => known.startTimeStamp === startTimeStamp),
  );
  return (
    <ProbePage
      title="PROBE.REPORT.TITLE"
      drawerContentType={report && 'STANDALONE_PROBE_COOKING_REPORT'}
      isFavorite={report?.isFavorite}
      favorite={() => dispatch(toggleFavourite(id, startTimeStamp))}
    >
      <PageFrame
        status={report ? undefined : 'empty'}
        emptyState={{ illustrationName: 'NO_DATA', title: translate('PROBE.REPORT.GONE') }}
      >
        {report && <Report report={report} scale={scale} />}
      </PageFrame>
    </ProbePage>
  );
}

/**
 * The icon takes 15% and the texts 85%, which together fill the row. `divided` is applied from the
 * second row on, so three rows get two lines between them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderTopColor: colors.disabled },
  icon: { width: '15%', alignItems: 'flex-start' },
  texts: { width: '85%', paddingStart: 4 },
});
