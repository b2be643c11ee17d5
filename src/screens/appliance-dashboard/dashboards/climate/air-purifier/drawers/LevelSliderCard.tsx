/*
 * Shows one level as a selectable card and, while it is selected, a slider for its percentage
 * below. The parent owns both the selection and the number; this component only reports presses
 * and slider changes.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Slider } from '@/_shared/design-system/components/sliders/Slider';
import { withUnit } from '@/app/core/units';
import { SelectableModeCard } from '../components/SelectableModeCard';

interface LevelSliderCardProps {
  title: string;
  /** True for cards that aren't selected, which hide their slider. */
  closed: boolean;
  /** Per cent. */
  actualNumber: number | undefined;
  min: number;
  max: number;
  step: number;
  onPress: () => void;
  /** Called when the finger is lifted. */
  onSingleValueChanged: (value: number) => void;
}

/**
 * The rest holds min, max and step, which go to the slider unchanged.
 */
export function LevelSliderCard({
  title,
  closed,
  actualNumber,
  onPress,
  onSingleValueChanged,
  ...range
}: LevelSliderCardProps) {
  // The slider is mounted only while the card is open, so it takes its starting value anew at each
  // opening. Without a number it starts at the minimum, and the card shows no percentage.
  return (
    <Box gap={8}>
      <SelectableModeCard
        title={title}
        description={actualNumber === undefined ? undefined : withUnit(actualNumber, '%')}
        selected={!closed}
        onCardPress={onPress}
        testID={title}
      />
      {!closed && (
        <Slider.Horizontal
          {...range}
          type="numbered"
          variant="discrete"
          initialValues={[actualNumber ?? range.min]}
          onChange={(value) => onSingleValueChanged(value)}
          accessibilityLabel={title}
        />
      )}
    </Box>
  );
}
