import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/platform/motion/useReducedMotion';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { drifts } from '@/media/appliances/model/motions';
import { Moving } from '@/media/appliances/Moving';
import { Circle, Path, Svg } from '@/media/icons/Svg';
import { flows } from '../model/energyNow';
import { lineSquare, places } from '../model/flowMap';
import { nodeLooks, type OuterNode } from '../model/nodes';

/** Two moving dots, with a distance of half the line. */
const LEADS = [0, 0.5];
const DOT = 4;

/**
 * Higher power gives a faster movement. There are only three speeds, so that a new value rarely restarts the animation.
 */
const secondsOf = (watts: number) => (watts > 2000 ? 1.2 : watts > 500 ? 1.8 : 2.6);

interface FlowLineProps {
  node: OuterNode;
  /** Positive towards the inverter, negative away from it. */
  watts: number | undefined;
}

/** A dotted line between a node and the inverter, animated while energy flows. */
export function FlowLine({ node, watts }: FlowLineProps) {
  const mayMove = useReducedMotion() === false;
  const { dx, dy } = places[node];
  const square = lineSquare(node);
  const [size, half] = [square.width, square.width / 2];
  const { color } = nodeLooks[node];
  const isFlowing = flows(watts);
  const way = dx === 0 ? `M${half} 3V${size - 3}` : `M3 ${half}H${size - 3}`;
  // The movement towards the inverter is opposite to the node's direction.
  const sign = isFlowing ? -Math.sign(watts) : 0;
  const turn = (Math.atan2(dy * sign, dx * sign) * 180) / Math.PI;
  return (
    <View style={[styles.line, square]} testID={`flow-${node}-${isFlowing ? (watts > 0 ? 'in' : 'out') : 'none'}`}>
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} style={StyleSheet.absoluteFill}>
        <Path
          d={way}
          stroke={isFlowing ? color : colors.silverChalice}
          strokeOpacity={isFlowing ? 0.35 : 1}
          strokeWidth={4}
          strokeLinecap="round"
          strokeDasharray="0 8"
        />
        {isFlowing && !mayMove && (
          <Path
            d="M-4-6L4 0L-4 6"
            fill="none"
            stroke={color}
            strokeWidth={3.5}
            strokeLinecap="round"
            strokeLinejoin="round"
            transform={`translate(${half} ${half}) rotate(${turn})`}
          />
        )}
      </Svg>
      {isFlowing &&
        mayMove &&
        LEADS.map((lead) => (
          <Moving
            key={lead}
            motion={{ ...drifts(dx * sign * size, dy * sign * size, secondsOf(Math.abs(watts))), lead }}
            zoom={1}
          >
            <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
              <Circle cx={half} cy={half} r={DOT * 1.9} fill={color} fillOpacity={0.25} />
              <Circle cx={half} cy={half} r={DOT} fill={color} />
            </Svg>
          </Moving>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ line: { pointerEvents: 'none' } });
