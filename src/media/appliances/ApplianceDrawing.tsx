// oxlint-disable react/no-array-index-key -- The parts of a drawing have no ids, and their order never changes.
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from '@/platform/motion/useReducedMotion';
import { G, Path, Svg } from '../icons/Svg';
import { lookOf } from './model/applianceDrawings';
import { CANVAS, type Drawing, type Portrait } from './model/Drawing';
import { layersOf, type Layer } from './model/layersOf';
import { Moving } from './Moving';

interface ApplianceDrawingProps extends Portrait {
  /** Replaces the default variant of the type. */
  drawing?: Drawing;
  /** Width and height. */
  size: number;
  /** Disables the animations, when the current state is unknown or doesn't matter. */
  isStill?: boolean;
}

const Paths = ({ paths, size }: Pick<Layer, 'paths'> & { size: number }) => (
  <Svg width={size} height={size} viewBox={`0 0 ${CANVAS} ${CANVAS}`} style={StyleSheet.absoluteFill}>
    <G fill="none" strokeLinecap="round" strokeLinejoin="round">
      {/* On iPhones, a path never loses its transform: one without needs a new element. */}
      {paths.map((path, index) => (
        <Path key={`${index} ${path.transform}`} {...path} />
      ))}
    </G>
  </Svg>
);

/** The drawing of an appliance, at any size. Screen readers skip it, since the text beside it says the same. */
export function ApplianceDrawing(props: ApplianceDrawingProps) {
  const { type, state = 'idle', variant, size, isStill = false } = props;
  const drawing = props.drawing ?? lookOf(type, variant).drawing;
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
