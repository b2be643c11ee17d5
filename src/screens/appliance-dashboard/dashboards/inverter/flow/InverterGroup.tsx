/*
 * Draws the map of the home's energy: four outer nodes, their lines to the centre and the inverter
 * itself. Readings from `useInverter` become powers in `energyNow`, and `inflowOf` turns these
 * into signed inflows, which drive the lines and the rings. The lines are rendered before the
 * nodes and so lie beneath them. Pressing a node opens the detail page with its name as the route
 * parameter.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { NO_VALUE, numberText } from '@/app/core/units';
import { LowBattery } from '@/generated/icons/kit';
import { batteryOf } from '../model/battery';
import { energyNow, flows } from '../model/energyNow';
import { inflowOf, MAP_HEIGHT, MAP_WIDTH, nodeSquare, places } from '../model/flowMap';
import type { InverterTypeIcon } from '../model/InverterTypeIcon';
import { nodeLooks, type OuterNode } from '../model/nodes';
import { inverterValue } from '../model/readings';
import { useInverter } from '../useInverter';
import { CircleInverter } from './CircleInverter';
import { FlowLine } from './FlowLine';
import { InverterInfo } from './InverterInfo';

const nodes = Object.keys(places) as OuterNode[];

/** Of the dashboard, beside the map. */
const SIDES = 40;

const open = (inverterTypeIcon: InverterTypeIcon) => () =>
  NavigationService.navigate('InverterDetail', { inverterTypeIcon });

/** The current sources and consumers of the home's energy. */
export const InverterGroup = memo(function InverterGroup({ macAddress }: { macAddress?: string }) {
  const { readings, hasError, isKnown } = useInverter(macAddress);
  // While the readings aren't known, the empty objects make each inflow undefined, so no line is
  // animated.
  const now = isKnown ? energyNow(readings) : {};
  const battery = batteryOf(isKnown ? readings : {});

  function valueOf(node: OuterNode) {
    // The battery's node shows its charge, while its line still follows its power.
    if (node === 'BATTERY') return { value: numberText(battery.charge, 0), unit: '%' };
    // The sign tells just the direction, which the line shows. A home that uses 1200 W has an
    // inflow of -1200 and is displayed as 1200 W.
    const watts = inflowOf[node](now);
    return inverterValue(watts === undefined ? undefined : Math.abs(watts), 'POWER');
  }

  // A narrow phone has no room for the whole cross.
  const scale = Math.min(1, (useWindowDimensions().width - SIDES) / MAP_WIDTH);
  // The map is 316 wide, so a window of 320 gives a scale of (320 - 40) / 316, about 0.89. Wide
  // windows stay at 1.
  return (
    <View style={[styles.map, { transform: [{ scale }] }]}>
      <View style={[styles.halo, StyleSheet.absoluteFill]} />
      {nodes.map((node) => (
        <FlowLine key={node} node={node} watts={inflowOf[node](now)} />
      ))}
      {nodes.map((node) => {
        // A value equal to `NO_VALUE` puts this one node offline, whatever the others show. The
        // battery's ring follows its charge, such as 0.65 for 65%, and the other rings are either
        // full or absent.
        const { value, unit } = valueOf(node);
        const { icon, color } = nodeLooks[node];
        return (
          <View key={node} style={nodeSquare(node)}>
            <CircleInverter
              title={translate(`IN.DETAIL_HEADER_TITLE.${node}`)}
              icon={node === 'BATTERY' && battery.isLow ? LowBattery : icon}
              color={color}
              value={value}
              unit={unit}
              share={node === 'BATTERY' ? (battery.charge ?? 0) / 100 : Number(flows(inflowOf[node](now)))}
              isTitleAbove={node === 'SOLAR_ENERGY'}
              isOffline={value === NO_VALUE}
              onPress={open(node)}
              testID={`node-${node}`}
            />
          </View>
        );
      })}
      <InverterInfo error={hasError} disabled={!isKnown && !hasError} onPress={open('INVERTER_INFO')} />
    </View>
  );
});

/**
 * On a map of 316 by 360 the halo's margin is 22 + 12 = 34, which leaves it 248 by 292. Its radius
 * exceeds half of either side, so the ends are fully round.
 */
const styles = StyleSheet.create({
  map: { width: MAP_WIDTH, height: MAP_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  halo: {
    margin: (MAP_HEIGHT - MAP_WIDTH) / 2 + 12,
    borderRadius: MAP_WIDTH,
    backgroundColor: 'rgba(255, 255, 255, 0.45)',
  },
});
