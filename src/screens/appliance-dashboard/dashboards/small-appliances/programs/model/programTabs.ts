interface ProgramTab {
  key: string;
  /** The text key. */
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

/** The tabs of a small appliance's programs. A blender's are grouped by jug. */
export const programTabsOf = (applianceType: string | undefined) => tabs[applianceType ?? ''] ?? others;
