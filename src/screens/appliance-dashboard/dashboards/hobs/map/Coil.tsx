/*
 * Draws one zone as a round button at its spot on the map, with the ring behind and an icon, the
 * remaining time or a label inside. The zone's phase is worked out from its state and the
 * connection, and it drives both the ring and the content. Nothing is stored here: selection,
 * obstacle and progress come from the parent, and a press goes back to it.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { formatDuration } from '@/appliances/model/durations/formatDuration';
import { AlertCircleBlock, PanWithSteam, ResidualHeat, WaitingPan } from '@/generated/icons/hob';
import { joined, powerText, zoneText } from '../hobTexts';
import type { HobCoilState } from '../model/coilStates';
import { getCardProgramTitleBasedOnSensorAlgoId } from '../model/getCoilType';
import { pressAreaOf, type Spot } from '../model/hobLayouts';
import { IHPhase, isOn, phaseOfZone } from '../model/zoneStatus';
import { CoilRing } from './CoilRing';

/**
 * The icon and text key of phases that look the same whatever the program is. HEATING has to stay
 * out, as faceOf returns on a label before it reaches its own case for heating.
 */
const marks: Partial<Record<IHPhase, readonly [icon: AnyIcon, label: string]>> = {
  ERROR: ['icon.cross.danger', 'IH.COIL.ERROR'],
  PAUSE: [WaitingPan, 'IH.COIL.NO_PAN'],
  END: [ResidualHeat, 'IH.COIL.HOT'],
  PROCESSING: [PanWithSteam, 'IH.COIL.STARTING'],
};

export interface CoilProps {
  state: HobCoilState;
  spot: Spot;
  /** The scale of the drawing. */
  scale: number;
  progress?: number;
  isConnected: boolean;
  /** Undefined unless a coil is being selected. */
  isSelected?: boolean;
  /** The reason why it can't be pressed. */
  obstacle?: string;
  onPress: () => void;
}

/**
 * The order of the cases matters. A selected coil shows the check mark instead of its phase, but
 * not if there is an obstacle, as the check mark would then hide the problem.
 */
function faceOf({ state, isSelected, obstacle }: CoilProps, phase: IHPhase): { mark?: AnyIcon; leftLabel?: string } {
  if (isSelected && !obstacle) return { mark: 'icon.common.check' };
  // The empty list leaves both values undefined for a phase without a mark.
  const [mark, label] = marks[phase] ?? [];
  if (label) return { mark, leftLabel: translate(label) };
  // A zone that is neither marked nor heating is blank unless there is an obstacle. With no mark
  // and no label, Coil draws a small dot.
  if (phase !== IHPhase.HEATING) return { mark: obstacle ? AlertCircleBlock : undefined };
  // With minutes left there is no mark, which makes Coil show the duration instead. At 0 minutes
  // the pan icon takes its place. The label below is the program's title for a sensor program,
  // otherwise the power.
  return {
    mark: state.minutesLeft > 0 ? undefined : PanWithSteam,
    leftLabel: isOn(state.sensorAlgoId)
      ? translate(getCardProgramTitleBasedOnSensorAlgoId(state.sensorAlgoId))
      : powerText(state.power),
  };
}

/** A zone's ring with the remaining time or an icon inside. */
export function Coil(props: CoilProps) {
  const { state, spot, scale, progress, isConnected, isSelected, obstacle, onPress } = props;
  const color = useDesignSystem().componentTkn.coilsMap.kuv_comp_coilMap_unselected;
  // The spot is in units of the unscaled drawing, so its coordinates and radius have to be
  // multiplied by the scale before use.
  const [place, , x, y, radius] = spot;
  const phase = phaseOfZone(state, isConnected);
  const { mark, leftLabel } = faceOf(props, phase);
  // The side of the square press area. Half of it is subtracted from the scaled centre: with x =
  // 50, a scale of 2 and a size of 80, the left edge is at 60.
  const size = pressAreaOf(radius) * scale;

  // A defined isSelected, even false, turns the button into a radio button. Only an unselected
  // coil with an obstacle is faded, so in the status map a locked coil keeps its full opacity. The
  // texts get the ring's diameter minus 12, which leaves 6 on each side: 48 for a scaled radius of
  // 30.
  return (
    <CustomPressable
      accessibilityRole={isSelected === undefined ? 'button' : 'radio'}
      accessibilityState={{ checked: isSelected }}
      accessibilityLabel={joined(translate(`IH.PLACES.${place}`), isConnected && zoneText(state, state.commandRunning))}
      isDisabled={obstacle !== undefined}
      disabledReason={obstacle}
      onPress={onPress}
      style={[
        styles.area,
        isSelected === false && obstacle !== undefined && styles.barred,
        { left: x * scale - size / 2, top: y * scale - size / 2, width: size, height: size },
      ]}
      pressableStyle={styles.round}
      testID={`coil-${state.zone}`}
    >
      <CoilRing size={size} radius={radius * scale} phase={phase} progress={progress} isSelected={isSelected} />
      <View style={[styles.texts, { width: 2 * radius * scale - 12 }]}>
        {mark && <IconMonochrome name={mark} color={color} />}
        {!mark && phase === IHPhase.HEATING && (
          <Typography
            variant="body_md_bold"
            color={color}
            style={[styles.duration, { lineHeight: state.actualRecipe ? 19 : 29 }]}
          >
            {formatDuration(state.minutesLeft)}
          </Typography>
        )}
        {!mark && !leftLabel && <View style={[styles.emptyDot, { backgroundColor: color }]} />}
        {leftLabel && (
          <Typography variant="body_sm_regular" color={color} numberOfLines={1} style={styles.leftLabel}>
            {leftLabel}
          </Typography>
        )}
      </View>
    </CustomPressable>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
  barred: { opacity: 0.4 },
  round: { borderRadius: 999 },
  texts: { minHeight: 30, alignItems: 'center', justifyContent: 'center' },
  duration: { fontSize: 16 },
  leftLabel: { fontSize: 12, lineHeight: 15, opacity: 0.5 },
  emptyDot: { width: 2, height: 2 },
});
