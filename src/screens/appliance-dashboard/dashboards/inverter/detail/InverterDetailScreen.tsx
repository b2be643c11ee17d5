/*
 * Shows the details of one node of the energy flow, chosen by the route. The current power is
 * derived from the same readings as the dashboard's, and the node decides what follows: tips, a
 * table of electrical values, battery rows and the day's flows. INVERTER_INFO stands apart, as it
 * has no power of its own and shows the energy story instead.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconTile } from '@/_shared/design-system/components/icon/IconTile';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { InverterView } from '@/scheduling/statistics/inverter/model/energyFlows';
import { TipsCard } from '@/screens/support/components/TipsCard';
import { energyNow, energyStory, wayOf } from '../model/energyNow';
import { inflowOf } from '../model/flowMap';
import { isInverterNode, type InverterTypeIcon } from '../model/InverterTypeIcon';
import { nodeLooks } from '../model/nodes';
import { formatInverterValue } from '../model/readings';
import { batteryRows, phaseTable } from '../model/readingRows';
import { useInverter } from '../useInverter';
import { Readings } from './Readings';
import { TodayFlows } from './TodayFlows';

/**
 * Maps a node to the statistics for its daily flows. A node without an entry, such as
 * INVERTER_INFO, gets no such section.
 */
const views: Partial<Record<InverterTypeIcon, InverterView>> = {
  SOLAR_ENERGY: 'production',
  HOME: 'consumption',
  GRID: 'grid',
  BATTERY: 'battery',
};

/** The current state of a node in the energy flow, with its electrical values and the day's totals. */
export function InverterDetailScreen() {
  const { inverterTypeIcon } = useKuvRoute<'InverterDetail'>().params;
  // A route parameter that isn't a known node falls back to the home.
  const node: InverterTypeIcon = isInverterNode(inverterTypeIcon) ? inverterTypeIcon : 'HOME';
  const macAddress = useMacAddress();
  const { readings, isKnown } = useInverter(macAddress);
  // Unknown readings become an empty object, so that the power is undefined rather than a made-up
  // number.
  const now = isKnown ? energyNow(readings) : {};
  // The sign carries the direction and is needed below. For the grid or battery, -500 is displayed
  // as 500, while `wayOf` still receives -500 to choose the text for the direction.
  const watts = node === 'INVERTER_INFO' ? undefined : inflowOf[node](now);
  // Undefined for a node without a table, in which case the section is left out.
  const table = phaseTable(node, readings, isKnown);
  const { icon, color, ground } = nodeLooks[node];
  const view = views[node];
  // The headline is the energy story for INVERTER_INFO, in a smaller style as it's a sentence, and
  // otherwise the power without its sign. Only the grid and battery get a line about the
  // direction, as energy can flow both ways there.
  return (
    <PageFrame>
      <PageSection title={translate('INVERTER.DETAIL.ACTUAL_POWER_INFO_TITLE')}>
        <CardFrame
          flexDirection="row"
          alignItems="center"
          gap={16}
          padding={16}
          borderRadiusKey="kuv_sem_border_radius_lg"
        >
          <IconTile name={icon} iconSize="md" size={56} borderRadius={28} color={color} backgroundColor={ground} />
          <Box flex={1} gap={4}>
            <Typography variant={node === 'INVERTER_INFO' ? 'body_md_bold' : 'title_md'}>
              {node === 'INVERTER_INFO'
                ? translate(`INVERTER.FLOW.${energyStory(now)}`)
                : formatInverterValue(watts === undefined ? undefined : Math.abs(watts), 'POWER')}
            </Typography>
            {(node === 'GRID' || node === 'BATTERY') && (
              <Typography variant="body_md_bold">{translate(`INVERTER.DETAIL.${node}.${wayOf(watts)}`)}</Typography>
            )}
            <Typography variant="body_sm_regular">{translate(`INVERTER.DETAIL.${node}.DESCRIPTION`)}</Typography>
          </Box>
        </CardFrame>
        {node === 'HOME' && <TipsCard text={translate('INVERTER.DETAIL.HOME.POWER_INFO_TIPS_DESCRIPTION')} />}
      </PageSection>
      {table && <Readings {...table} />}
      {node === 'BATTERY' && (
        <List.Item>
          {batteryRows(readings, isKnown).map(([name, value]) => (
            <Item.Inline key={name} title={name} feedback={value} />
          ))}
        </List.Item>
      )}
      {view && <TodayFlows macAddress={macAddress} view={view} />}
    </PageFrame>
  );
}
