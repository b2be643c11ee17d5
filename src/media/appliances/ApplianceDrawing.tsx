// oxlint-disable react/no-array-index-key -- The parts of a drawing are known by their order alone.
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/_shared/kuv-ui/components/animation/useReducedMotion';
import { G, Path, Svg } from '../icons/Svg';
import { lookOf } from './model/applianceDrawings';
import { CANVAS, type Drawing, type Portrait } from './model/Drawing';
import { layersOf, type Layer } from './model/layersOf';
import { Moving } from './Moving';

interface ApplianceDrawingProps extends Portrait {
  /** In place of its type's own. */
  drawing?: Drawing;
  /** Width and height. */
  size: number;
  /** Nothing moves: what the appliance does at this moment isn't known, or isn't the point. */
  isStill?: boolean;
}

const Paths = ({ paths, size }: Pick<Layer, 'paths'> & { size: number }) => (
  <Svg width={size} height={size} viewBox={`0 0 ${CANVAS} ${CANVAS}`} style={StyleSheet.absoluteFill}>
    <G fill="none" strokeLinecap="round" strokeLinejoin="round">
      {paths.map((path, index) => (
        <Path key={index} {...path} />
      ))}
    </G>
  </Svg>
);

/** An appliance in colour, at any size. Screen readers pass it by: the words beside it tell the same. */
export function ApplianceDrawing(props: ApplianceDrawingProps) {
  const { type, state = 'idle', variant, drawing = lookOf(type, variant).drawing, size, isStill = false } = props;
  const mayMove = useReducedMotion() === false && !isStill;
  const layers = layersOf(drawing, state, mayMove);
  return (
    <View aria-hidden style={{ width: size, height: size }} testID={`drawing-${state}`}>
      {layers.map(({ paths, motion }, index) =>
        motion ? (
          <Moving key={index} motion={motion} zoom={size / CANVAS}>
            <Paths paths={paths} size={size} />
          </Moving>
        ) : (
          <Paths key={index} paths={paths} size={size} />
        ),
      )}
    </View>
  );
}
