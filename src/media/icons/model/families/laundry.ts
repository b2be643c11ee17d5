/*
 * Builds the laundry icon table, with several icons that change with flags from the caller through
 * paints that have a when part. TShirts paints the back shirt first, then a wide white stroke
 * around the front one, then the front one itself, so a white gap separates them where they
 * overlap. That layer order must stay. Without the colored flag the back shirt is an outline; with
 * it, both shirts are plain coloured areas.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { area, body, iconFamily, lines } from '../iconRows.ts';
import { ring } from '../shapes.ts';

const { mineShaft, veniceBlu, solidWhite, gray } = colors;
const current = 'currentColor';
/**
 * Spread into both the fill and the outline of the DetergentAutodose dot, so that hideCircle
 * removes the two together and leaves no white ring behind.
 */
const dot = { when: { hideCircle: 'none' } };

/**
 * Traces a shirt from the left end of its collar at (x, y). V and L take absolute coordinates, so
 * they must add the offset themselves, while the other steps are relative. The right side rises to
 * y + 10.5 because the left one starts at 3.5 + 8 - 1 below the collar.
 */
const shirt = (x: number, y: number) =>
  `M${x} ${y}l-8.5 3.5 2.5 8 3.5-1v15.5a1 1 0 0 0 1 1h13a1 1 0 0 0 1-1V${y + 10.5}l3.5 1 2.5-8L${x + 10} ${y}a5 5 0 0 1-10 0z`;
/**
 * Both fit the 48 unit canvas: the back shirt spans 16.5 to 43.5 across and the front one 5.5 to
 * 32.5.
 */
const [backShirt, frontShirt] = [shirt(25, 18), shirt(14, 5)];

/** Washing machines and dryers. */
export const laundry = iconFamily(
  { size: 40, paint: mineShaft },
  {
    Detergent: { motif: 'scoop', paint: current },
    DetergentAutodose: {
      size: [35, 33],
      layers: [
        {
          motif: 'detergent',
          place: [0, 3, 30],
          paint: { when: { disabled: gray, reversed: solidWhite }, or: mineShaft },
        },
        {
          ...area({ ...dot, or: current }, ring(28, 7, 6.5)),
          lines: ring(28, 7, 6.5),
          linePaint: { ...dot, or: '#FFF' },
          lineWidth: 1,
        },
      ],
    },
    Bubbles: { size: [24, 22], layers: [lines(current, ring(8, 13, 7), ring(18.5, 5, 3.5), ring(19.5, 16.5, 2.5))] },
    GuidedWash: {
      motif: 'wand_shine',
      paint: current,
      fixed: { testID: 'GuidedWash', accessibilityLabel: 'GuidedWash' },
    },
    FabricIconSvg: { motif: 'shirtFront', size: 32 },
    QuarterArc: { size: 43, layers: [area(current, 'M0 0a43 43 0 0 1 43 43H32A32 32 0 0 0 0 11z')] },
    TShirts: {
      size: 48,
      viewBox: true,
      layers: [
        body({ when: { colored: '#E6455E' }, or: 'none' }, { when: { colored: 'none' }, or: mineShaft }, backShirt),
        { ...lines('#FFF', frontShirt), lineWidth: 3 },
        area({ when: { colored: '#6ECFF7' }, or: mineShaft }, frontShirt),
      ],
    },

    EnergyEfficiency: {
      size: 24,
      layers: [
        { motif: 'savings', paint: veniceBlu, place: [0, 3, 21] },
        { motif: 'eco-fill', paint: '#039E2B', place: [13, 0, 11] },
      ],
    },
    Load: { motif: 'weight', size: 24, paint: veniceBlu },
    Spin: { motif: 'tabler:spiral', size: 24, paint: veniceBlu },
    Temp: { motif: 'thermometerScale', size: 24, paint: veniceBlu },

    Butterfly: 'tabler:butterfly',
    IntensiveWash: 'basin',
    NoAllergic: 'tabler:flower-off',
    Plug: 'tabler:plug',
    SmallLoad: 'halfLoad',
    Stopwatch: 'timer',
    DirtyLittle: { motif: 'stains1', viewBox: true, paint: current },
    DirtyNormal: { motif: 'stains2', viewBox: true, paint: current },
    DirtyVery: { motif: 'stains3', viewBox: true, paint: current },

    Hang: 'checkroom',
    SoftenerOff: 'softenerOff',
    LightBulb: 'lightbulb',
    PetPawSteam: 'pawSteam',
    ZethSmartCycle: { motif: 'smartCycle', size: 32, grows: true },
  },
);
