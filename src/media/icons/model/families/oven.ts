/*
 * Builds the oven icon table, whose rows mostly name a motif and take the family's size of 32 and
 * its dark fallback colour. The larger food pictures and the battery states override these.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/**
 * Used by Vegetables. SweetDessert ends in the same blue but tries the caller's fill in between,
 * so it needs its own nested paint.
 */
const blue = { from: 'color', or: colors.easternBlue } as const;
/**
 * Shared by the five battery rows. It sets no paint, so four of them keep the family's paint,
 * while the full battery adds a fixed green.
 */
const probe = { size: 40, viewBox: true } as const;

/** Ovens: functions, kinds of food, and the battery of the probe. */
export const oven = iconFamily(
  { size: 32, paint: { from: 'color', or: colors.mineShaft } },
  {
    BottomHeating: 'bottomHeat',
    BottomHeatingFan: 'bottomHeatFan',
    Bread: 'loaf',
    ConvectionFan: 'fanHeat',
    Conventional: 'staticHeat',
    Defrost: 'defrost',
    Fish: 'tabler:fish',
    Grill: 'grillHeat',
    GrillFan: 'grillFan',
    MultiLevel: 'ringFan',
    PastaBakery: 'cupcake',
    Pizza: 'pizzaWhole',
    Pyrolysis: 'pyrolysis',
    GorvaBake: 'pie',
    OvenKeepWarm: 'heat',
    OvenMeat: 'tabler:meat',
    OvenSteam: 'tabler:droplets',
    OvenVegetables: 'tabler:carrot',
    TimeUser: 'clockPerson',
    FastPreHeat: { motif: 'preheat', paint: { from: 'color', or: '#FFF' } },
    MicrowaveSmallIcon: { motif: 'microwave_gen', size: 40, paint: colors.mineShaft },

    Vegetables: { motif: 'tabler:carrot', size: 80, viewBox: true, paint: blue },
    SweetDessert: {
      motif: 'tabler:cake',
      size: 48,
      viewBox: true,
      sizing: 'size',
      paint: { from: 'color', or: { from: 'fill', or: colors.easternBlue } },
    },

    BatteryStatus0: { motif: 'tabler:battery', ...probe },
    BatteryStatus25: { motif: 'tabler:battery-1', ...probe },
    BatteryStatus50: { motif: 'tabler:battery-2', ...probe },
    BatteryStatus75: { motif: 'tabler:battery-3', ...probe },
    BatteryStatusFull: { motif: 'tabler:battery-4', ...probe, paint: colors.lightishGreen },
  },
);
