/*
 * Draws a filled square with rounded corners inside a padded box, and colours that padding while
 * the marker is pressed. It holds no state: SliderTrack passes the flag for its default markers.
 */
import { View } from 'react-native';
import { useDesignSystem } from '../DesignSystemProvider';

interface SliderHorizontalMarkerProps {
  isMarkerPressed?: boolean;
}

/** The marker of a slider. Its size always includes the halo, which is only visible while it's pressed. */
export function SliderHorizontalMarker({ isMarkerPressed = false }: SliderHorizontalMarkerProps) {
  const { horizontalSlider, radioCheckbox } = useDesignSystem().componentTkn;
  // SliderTrack adds twice the halo's padding to this same token to get its height and the
  // markers' travel, so the sizes must stay in step.
  const side = horizontalSlider.kuv_comp_horizontalSlider_progress_unitSize;
  const borderRadius = horizontalSlider.kuv_comp_horizontalSlider_progress_cornerRadius;
  return (
    <View
      style={{
        padding: horizontalSlider.kuv_comp_horizontalSlider_stateLayer_padding,
        borderRadius,
        backgroundColor: isMarkerPressed ? radioCheckbox.kuv_comp_radioCheckbox_stateLayer_selected : 'transparent',
      }}
    >
      <View
        style={{
          width: side,
          height: side,
          borderRadius,
          backgroundColor: horizontalSlider.kuv_comp_horizontalSlider_progress_fill,
        }}
      />
    </View>
  );
}

SliderHorizontalMarker.displayName = 'Marker';
