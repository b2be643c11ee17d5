/*
 * Defines the water heater icons on a default canvas of 24 with a grey fill rule. The six battery
 * levels differ only in colour and number of bars, which battery turns into a case and a stack of
 * boxes. Bars are stacked upwards from y = 27.5 in steps of 3.85, so five reach 27.5 - 4 * 3.85 =
 * 12.1, still below the top of the case at 10. With no bars the second layer remains, with an
 * empty path.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { area, iconFamily, lines } from '../iconRows.ts';
import { box } from '../shapes.ts';

/**
 * Two levels share each colour: 0 and 1 bars are red, 2 and 3 amber, 4 and 5 green. The names are
 * bound by position, so the order of the values matters.
 */
const [red, amber, green] = ['#F9645E', '#FFB000', '#53B457'];
/**
 * The same source as the family's paint with a darker `or`, for the rows from Boiler to
 * SolarPhotothermal.
 */
const ink = { from: 'fill', or: colors.mineShaft } as const;

/** How much hot water there is. The battery is 12 wide and 26 high, in the middle until it is scaled. */
const battery = (color: string, bars: number) => ({
  size: 40,
  sizing: 'size' as const,
  layers: [
    { ...lines(color, box(14.75, 10, 10.5, 22.25, 2), 'M18 7.75h4'), grows: true },
    {
      ...area(color, ...Array.from({ length: bars }, (_, bar) => box(17, 27.5 - bar * 3.85, 6, 2.85, 0.5))),
      grows: true,
    },
  ],
});

/** Water heaters: levels, modes and sources of energy. */
export const waterHeater = iconFamily(
  { size: 24, paint: { from: 'fill', or: colors.doveGrey } },
  {
    BatteryEmpty: battery(red, 0),
    BatteryLow: battery(red, 1),
    BatteryMidLow: battery(amber, 2),
    BatteryMid: battery(amber, 3),
    BatteryFullMid: battery(green, 4),
    BatteryFull: battery(green, 5),

    Boiler: { motif: 'boiler', paint: ink },
    OffPeak: { motif: 'tankSignal', paint: ink },
    SG: { motif: 'tankSignal', paint: ink },
    PV: { motif: 'photovoltaic', paint: ink },
    SolarPhotothermal: { motif: 'sunny', paint: ink },

    AcBoost: 'turbine',
    AcEnergy: { motif: 'plugBolt', size: 30.857 },
    AcSterilize: 'shieldPlus',
    ElecSignal: { motif: 'calendarSun', size: 30.857 },
    AutoMode: { motif: 'autorenew', size: 40 },
    EcoMode: { motif: 'eco', size: 40 },
    ElectricMode: { motif: 'heatingWire', size: 40 },
    VacMode: { motif: 'luggage', size: 40 },
    MaxModeSvg: { motif: 'local_fire_department', size: 40 },
    BPSModeSvg: { motif: 'shieldPlus', size: 40 },
    NormalModeSvg: { motif: 'eightRays', size: 40, paint: { from: 'fill', or: colors.veniceBlu } },
    Temperature: { motif: 'thermometerScale', size: 40 },
    DhwPriority: { motif: 'dropPriority', size: 32, paint: { from: 'color', orAbsent: colors.easternBlu } },
  },
);
