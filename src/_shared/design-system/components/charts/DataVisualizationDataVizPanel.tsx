/*
 * Puts a chart into a panel, from top to bottom with title, filter chips, the chart with its axis
 * title, legend and info box. Only the chart is required; parts that aren't passed aren't rendered
 * and leave no gap. The panel holds no state: the filters bring their own press handlers, and a
 * caller who changes the selection passes new properties.
 */
import { StyleSheet, View } from 'react-native';
import type { ChartProps } from '../../model/ChartProps';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Chips, type ChipsProps } from '../input/Chips';
import { Typography } from '../Typography';
import { Chart } from './Chart';
import { InfoBoxEmbedded, type InfoBoxEmbeddedProps } from './InfoBoxEmbedded';
import { Legend, type LegendProps } from './Legend';

export interface DataVizPanelProps {
  /**
   * Passed on to Chart unchanged, which throws when there is data but no chart type.
   */
  chart: ChartProps;
  /** The parts of the title, which are concatenated. */
  titleArea?: readonly { plain: string }[];
  /**
   * Shown right below the chart in the same View, so the panel's gap doesn't come between the two.
   */
  titleXAxis?: string;
  /** Chips above the chart that select its data. */
  filters?: readonly ChipsProps[];
  legend?: LegendProps;
  infoBox?: InfoBoxEmbeddedProps;
}

/** A chart in its panel, with title, filters and legend. */
export function DataVisualizationDataVizPanel(props: DataVizPanelProps) {
  // A filter's label is also its React key, so the labels have to differ.
  const { chart, titleArea = [], titleXAxis, filters = [], legend, infoBox } = props;
  const { datavizPanel } = useDesignSystem().componentTkn;
  // "Energy" and "this week" become "Energy this week". Without parts the result is an empty
  // string, and no heading is drawn.
  const title = titleArea.map(({ plain }) => plain).join(' ');
  return (
    <Box
      width="100%"
      padding={datavizPanel.kuv_comp_datavizPanel_padding}
      gap={datavizPanel.kuv_comp_datavizPanel_gap}
      borderRadius={datavizPanel.kuv_comp_datavizPanel_cornerRadius}
      backgroundColor={datavizPanel.kuv_comp_datavizPanel_background}
    >
      {!!title && (
        <Typography variant="body_md_bold" headingLevel={3}>
          {title}
        </Typography>
      )}
      {filters.length > 0 && (
        <View style={[styles.filters, { gap: datavizPanel.kuv_comp_datavizPanel_filters_chipsGap }]}>
          {filters.map((filter) => (
            <Chips key={filter.label} {...filter} />
          ))}
        </View>
      )}
      <View>
        <Chart {...chart} />
        {!!titleXAxis && (
          <Typography variant="body_xs_regular" textAlign="center" colorKey="kuv_sem_color_onSurface_secondary">
            {titleXAxis}
          </Typography>
        )}
      </View>
      {legend && <Legend {...legend} />}
      {infoBox && <InfoBoxEmbedded {...infoBox} />}
    </Box>
  );
}

DataVisualizationDataVizPanel.displayName = 'DataVisualization.DataVizPanel';

const styles = StyleSheet.create({ filters: { flexDirection: 'row', flexWrap: 'wrap' } });
