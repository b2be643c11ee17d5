/*
 * Draws one radio button with a title and a bar that blends the given colours. It keeps no
 * selection of its own: `selected` decides the look, and a press is only reported.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { GradientButton } from '@/_shared/kuv-ui/components/round-buttons/GradientButton';
import { translate } from '@/app/core/translate';

interface HubStainsColorButtonProps {
  /**
   * `title` is a text key and is translated here. The colours have to differ from each other,
   * because each one is the key of its gradient stop.
   */
  data: { title: string; colors: readonly string[]; selected: boolean };
  onItemHubStainSelect: () => void;
}

/** 60 degrees from upright, through the middle. */
const slope = { x1: '0.067', y1: '0.75', x2: '0.933', y2: '0.25' };

export function HubStainsColorButton({ data, onItemHubStainSelect }: HubStainsColorButtonProps) {
  // The bar refers to its gradient by id, so each button needs one that no other button uses.
  const swatch = useId();
  const { title, selected } = data;
  // The stops are spread evenly: four colours lie at 0, 1/3, 2/3 and 1. With a single colour the
  // divisor would be 0, so it's held at 1 and the stop lies at 0.
  return (
    <GradientButton
      selected={selected}
      accessibilityRole="radio"
      onPress={() => onItemHubStainSelect()}
      style={styles.button}
      gradientStyle={styles.content}
    >
      <Typography
        variant={selected ? 'body_md_bold' : 'body_md_regular'}
        color={selected ? colors.solidWhite : undefined}
      >
        {translate(title)}
      </Typography>
      <Svg width="100%" height={30}>
        <Defs>
          <LinearGradient id={swatch} {...slope}>
            {data.colors.map((color, place) => (
              <Stop key={color} offset={place / Math.max(1, data.colors.length - 1)} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height={30} rx={8} fill={`url(#${swatch})`} />
      </Svg>
    </GradientButton>
  );
}

const styles = StyleSheet.create({
  button: { flexGrow: 1, flexBasis: '40%', minHeight: 104 },
  content: { gap: 12, padding: 16 },
});
