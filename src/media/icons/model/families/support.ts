import { area, iconFamily, lines } from '../iconRows.ts';
import { sparkle } from '../shapes.ts';

/** The help of an appliance. */
export const support = iconFamily(
  { size: 24, viewBox: true, paint: 'currentColor' },
  {
    Manual: 'menu_book',
    Guides: 'checklist',
    Videos: 'smart_display',
    Walkthroughs: 'school',
    Repair: 'build',

    HealthLevel: 'ecg_heart',
    ConsumableLevel: 'timelapse',
    TabsCounter: 'pill',
    FunnelStatus: 'air',
    CarbonFilter: 'filter_alt',

    StepFlag: {
      size: 24,
      viewBox: true,
      layers: [lines('currentColor', 'M5 21V4h15v11H5'), area('currentColor', sparkle(12.5, 9.5, 3.5))],
    },
    StepClipboard: 'assignment_turned_in',
  },
);
