/*
 * Draws the active hob's glass with a coil on each spot, either to show the status or to choose a
 * coil. Hob, reach, lock and coil states come from hooks and the store, while the selection
 * belongs to the caller. Coil states and the layout's spots are matched by their position in the
 * drawing, which can differ from the zone's number, so a press reports both. In "choice" the
 * program's needs are checked for each coil as well.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useParameter } from '@/appliances/hooks/useParameter';
import { UpdatingFirmwareBtn } from '@/screens/enrollment/firmware/campaigns/UpdatingFirmwareBtn';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { calculatePaddingHorizontal } from '../model/calculatePaddingHorizontal';
import { coilObstacle, type CoilNeeds } from '../model/coilObstacle';
import { shownProgress } from '../model/coilStates';
import { hobLayouts, MAP_SIZE } from '../model/hobLayouts';
import { isBusy, isOn } from '../model/zoneStatus';
import { getCoilStates } from '../state/hobFacts';
import { useHob } from '../state/useHob';
import { Coil } from './Coil';
import { HobSkeumorphic } from './HobSkeumorphic';

/** The horizontal margins of a page and a card. */
const SURROUNDINGS = 64;

/**
 * The inherited needs are only looked at in "choice".
 */
interface SvgComponentProps extends CoilNeeds {
  /** The maximum width. The aspect ratio is kept. */
  width?: number;
  height?: number;
  /** In "choice" only coils on which a start is possible can be pressed. */
  coilMode?: 'status' | 'choice';
  /**
   * A zone's number, not its position. It has no effect in "status".
   */
  selectedCoil?: number;
  /** Called with the position in the drawing (from 0), and the number of the zone at that position. */
  onCoilPressed: (index: number, zone: number) => void;
}

/** The coil map: a drawing of the active hob with the status of each zone. */
export function SvgComponent(props: SvgComponentProps) {
  const { width = MAP_SIZE.width, height = MAP_SIZE.height, coilMode = 'status', selectedCoil, onCoilPressed } = props;
  const minHeight = useDesignSystem().componentTkn.coilsMap.kuv_comp_coilMap_height;
  const viewportWidth = useWindowDimensions().width;
  const hob = useHob();
  const reach = useReach();
  const isLocked = isOn(useParameter('lockStatus'));
  const coilStates = useAppSelector(getCoilStates);
  const configuration = useAppSelector(hobsSlice.selectors.coilConfigSelector);

  const paddingHorizontal = calculatePaddingHorizontal(viewportWidth);
  // Never less than the drawing's own width, so a narrow screen alone doesn't shrink the map.
  const room = Math.max(MAP_SIZE.width, viewportWidth - SURROUNDINGS - 2 * paddingHorizontal);
  // The smaller ratio wins, so that the drawing fits both ways. With both defaults the scale is 1,
  // and a larger width alone changes nothing, as the default height still limits it.
  const scale = Math.min(Math.min(width, room) / MAP_SIZE.width, height / MAP_SIZE.height);
  // One layout has its own variant for a hob that can't be driven, the others get a dimmed copy.
  // The comparison is by identity, so a copied layout would take the second way. Only the glass
  // uses this; the coils keep the spots of hob.layout.
  const dimmed = hob.layout === hobLayouts.Bg4Coil ? hobLayouts.Bg4CoilRCOff : { ...hob.layout, isDimmed: true };
  const isChoice = coilMode === 'choice';

  // The group role belongs to the radio role that Coil takes on when isSelected is defined.
  return (
    <View style={[styles.frame, { minHeight, paddingHorizontal }]} role={isChoice ? 'radiogroup' : undefined}>
      <HobSkeumorphic layout={canDrive(reach) ? hob.layout : dimmed} scale={scale}>
        {coilStates.map((state, index) => {
          // Undefined if there are more states than spots; such a state isn't drawn.
          const spot = hob.layout.spots[index];
          // The lock only bars idle zones, so in "status" a busy one can still be pressed.
          const locked = isLocked && !isBusy(state) && 'IH.OBSTACLES.LOCKED';
          // The coil's own obstacle goes before the lock, so a faulty coil on a locked hob is
          // reported as faulty.
          const obstacle = (isChoice && coilObstacle(hob, state, props)) || locked;
          return (
            spot && (
              <Coil
                key={spot[0]}
                state={state}
                spot={spot}
                scale={scale}
                progress={shownProgress(coilStates, index, configuration)}
                isConnected={reach !== 'OFFLINE'}
                isSelected={isChoice ? state.zone === selectedCoil : undefined}
                obstacle={obstacle ? translate(obstacle) : undefined}
                onPress={() => onCoilPressed(index, state.zone)}
              />
            )
          );
        })}
      </HobSkeumorphic>
      <UpdatingFirmwareBtn />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignSelf: 'center', justifyContent: 'center' } });
