/*
 * Draws the planned and the actual duration of the last cycle as two bars and rates the load by
 * them. The longer duration sets the scale, from which getLoadEfficiencyProps derives the bar
 * heights and getGraphInfo the axis labels. The legend supplies the bar colours and the
 * accessibility text, so the drawing and its description stay in step. The rating from judgeLoad
 * picks the status and the texts of the card below.
 */
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { Plot } from '@/_shared/design-system/components/charts/Plot';
import { translate } from '@/app/core/translate';
import { Path } from '@/media/icons/Svg';
import { FeedbackCard } from '../../components/FeedbackCard';
import { LegendaList } from '../../components/LegendaList';
import { paintOf } from '../../model/LegendItem';
import { FeedbackStatus } from '../../model/vocabulary';
import {
  demoLoad,
  getGraphInfo,
  getLoadEfficiencyLegenda,
  getLoadEfficiencyProps,
  judgeLoad,
  Load,
} from '../model/loadEfficiency';
import type { SectionProps } from '../model/SectionProps';
import { NothingYet } from './NothingYet';

const BAR_WIDTH = 48;

/**
 * Has one entry for each result of judgeLoad that the card can show. A further Load value would
 * need an entry here and its own pair of text keys.
 */
const statuses = {
  [Load.GOOD]: FeedbackStatus.POSITIVE,
  [Load.MORE]: FeedbackStatus.NEUTRAL_POSITIVE,
  [Load.LESS]: FeedbackStatus.NEUTRAL_NEGATIVE,
};

/** The actual duration of a dryer's last cycle compared with the planned one. */
export function LoadEfficiency({ activeAppliance, figures: { lastCycle }, isDemoMode }: SectionProps) {
  // The same minutes feed the check, the scale and the rating, so demo mode works without a last
  // cycle.
  const minutes = isDemoMode ? demoLoad : lastCycle;
  // A duration of 0 counts as missing, since neither a bar nor a comparison can be made from it.
  if (!minutes?.currentDefault || !minutes.currentActual) return <NothingYet />;

  const scale = getGraphInfo(Math.max(minutes.currentDefault, minutes.currentActual));
  const shown = getLoadEfficiencyProps(activeAppliance, isDemoMode, scale, lastCycle);
  const legend = getLoadEfficiencyLegenda(shown);
  // The legend's order matters: its first item colours the planned bar and its second the actual
  // one. "at" is the bar's centre as a part of the plot's width. At a width of 300 the centres are
  // 105 and 195, which leaves 42 between bars 48 wide.
  const bars = [
    { percent: shown.currentDefault, color: legend[0].color, at: 0.35 },
    { percent: shown.currentActual, color: legend[1].color, at: 0.65 },
  ];
  const load = judgeLoad(minutes);

  // Each bar is a thick vertical stroke that starts at the bottom edge and goes up, hence the
  // negative height. At a height of 200, 50 percent draws "v-100". The label of the zero line is
  // dropped, and the others are reversed.
  return (
    <>
      <Panel title={shown.lastCycleTitle}>
        <Plot
          yLabels={scale.graphLines.filter(Boolean).toReversed()}
          xLabels={[]}
          accessibilityLabel={legend.map(({ label, value }) => `${translate(label)}: ${value}`).join(', ')}
        >
          {(width, height) =>
            bars.map(({ percent, color, at }) => (
              <Path
                key={color}
                d={`M${at * width} ${height}v${(-height * percent) / 100}`}
                stroke={paintOf(color)}
                strokeWidth={BAR_WIDTH}
              />
            ))
          }
        </Plot>
        <LegendaList data={legend} />
      </Panel>
      <FeedbackCard
        status={statuses[load]}
        title={`TD.STATISTICS.LOAD_${load.toUpperCase()}_TITLE`}
        subtitle={`TD.STATISTICS.LOAD_${load.toUpperCase()}_DESCRIPTION`}
      />
    </>
  );
}
