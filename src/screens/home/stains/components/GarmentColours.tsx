/*
 * Lets the person pick one garment colour from a wrapping row of swatch buttons. The selection is
 * held by the parent, which passes `value` in and hears of a press through `onChange`.
 */
import { View } from 'react-native';
import { stainKey } from '../model/stainKey';
import { HubStainsColorButton } from './HubStainsColorButton';

const swatches: Record<string, readonly string[] | undefined> = {
  WHITE: ['#FAFAF7', '#E6E4DE'],
  LIGHT: ['#FBE3E7', '#FFF3CF', '#C2E1F3'],
  COLOURED: ['#E4572E', '#F5A300', '#3FA34D', '#258BB7'],
  DARK: ['#1B1B1F', '#22304A', '#4A2530'],
};
/**
 * Shown for a colour name that has no swatch, so that it can still be chosen.
 */
const unknown = ['#DADADA', '#B8B8B8'];
const grid = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;

interface GarmentColoursProps {
  /**
   * Names have to be unique, as they serve as React keys.
   */
  colours: readonly string[];
  value: string | undefined;
  onChange: (colour: string) => void;
}

export const GarmentColours = ({ colours, value, onChange }: GarmentColoursProps) => (
  <View role="radiogroup" style={grid}>
    {colours.map((colour) => (
      <HubStainsColorButton
        key={colour}
        data={{ title: stainKey('COLOURS', colour), colors: swatches[colour] ?? unknown, selected: colour === value }}
        onItemHubStainSelect={() => onChange(colour)}
      />
    ))}
  </View>
);
