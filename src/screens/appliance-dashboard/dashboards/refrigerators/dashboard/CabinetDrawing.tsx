/*
 * Shows one of three views of a cabinet, in a fixed order of preference: an animation, then a
 * picture, then a drawing made from the compartments. The first two come as addresses from the
 * caller, and an empty one counts as absent. Only the drawing uses the compartments, the
 * highlighted zone, the state and the direction, so these have no effect once an address is given.
 * The firmware button stands below whichever view is chosen.
 */
import { StyleSheet, View } from 'react-native';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import type { AnimationViewProps } from '@/_shared/kuv-ui/components/animation/AnimationViewProps';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import type { ApplianceState } from '@/media/appliances/model/Drawing';
import { UpdatingFirmwareBtn } from '@/screens/enrollment/firmware/campaigns/UpdatingFirmwareBtn';
import type { TemperatureDirection } from '../model/TemperatureDirection';
import { openCabinet, type Compartment } from './model/openCabinet';

/**
 * The import sits inside a function, so the animation module is requested when that function runs
 * and not when this module loads.
 */
const Animation = lazyPart<AnimationViewProps>(
  'AnimationView',
  async () => (await import('@/_shared/kuv-ui/components/animation/AnimationView')).AnimationView,
);

interface Props {
  compartments: readonly Compartment[];
  lit?: string;
  state?: ApplianceState;
  direction?: TemperatureDirection;
  isStill?: boolean;
  /** Pictures from the cloud, if there are any for this series. */
  picture?: string;
  animation?: string;
}

/**
 * Shared by the animation's frame and the picture; the drawing takes just the height.
 */
const SIZE = { width: 123, height: 196 };

/** A drawing of a refrigerator or freezer with its zones, for the side of the hero. */
export function CabinetDrawing({ compartments, lit, state, direction, isStill, picture, animation }: Props) {
  // The view is hidden from screen readers, but the firmware button is outside the hidden part and
  // stays reachable.
  return (
    <View style={styles.column}>
      <View aria-hidden>
        {animation ? (
          <View style={SIZE}>
            <Animation source={{ uri: animation }} autoPlay isStill={isStill} />
          </View>
        ) : picture ? (
          <Picture
            source={{ uri: picture }}
            resizeMode="contain"
            iconMonochromeName="icon.cool.ref-appliance"
            {...SIZE}
          />
        ) : (
          <ApplianceDrawing
            type="REF"
            drawing={openCabinet(compartments, lit, direction)}
            state={state}
            size={SIZE.height}
            isStill={isStill}
          />
        )}
      </View>
      <UpdatingFirmwareBtn />
    </View>
  );
}

const styles = StyleSheet.create({ column: { width: 130, alignItems: 'center', marginEnd: 8 } });
