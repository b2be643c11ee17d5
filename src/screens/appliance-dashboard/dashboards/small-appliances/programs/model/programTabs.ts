interface ProgramTab {
  key: string;
  /** The key of its text. */
  title: string;
}

const tabs: Readonly<Record<string, readonly ProgramTab[] | undefined>> = {
  BL: [
    { key: 'multiserve', title: 'BL.MULTISERVE' },
    { key: 'personal', title: 'BL.PERSONAL' },
    { key: 'chopper', title: 'GLOBALS.APPLIANCES_NAME.CH' },
  ],
  KT: [{ key: 'standard', title: 'AC.PROGRAM_SCHEDULE.STANDARD_TABS_NAME' }],
  TO: [{ key: 'standard', title: 'TO.AUTO_PROGRAMS' }],
};
const others: readonly ProgramTab[] = [{ key: 'programs', title: 'APPLIANCE_DASHBOARD.PROGRAMS' }];

/** The lists into which the programs of a small appliance are parted: a blender's by their jugs. */
export const programTabsOf = (applianceType: string | undefined) => tabs[applianceType ?? ''] ?? others;
