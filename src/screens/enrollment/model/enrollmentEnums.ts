/** How the appliance gets the Wi-Fi credentials. */
export const ConnectionType = { BLE: 'BLE', WIFI: 'WIFI' } as const;
export type ConnectionType = keyof typeof ConnectionType;

/** The connection screen's mode. ON_APPLIANCE: the credentials are entered on the appliance's own screen. */
export const SelectedEnrollmentMode = { ...ConnectionType, ON_APPLIANCE: 'ON_APPLIANCE' } as const;
export type SelectedEnrollmentMode = keyof typeof SelectedEnrollmentMode;

/** The gesture that makes an appliance ready for pairing: switching it on (1, 2) or activating it (3, 4). */
export const EnrollOption = { opt1: '1', opt2: '2', opt3: '3', opt4: '4' } as const;
export type EnrollOption = (typeof EnrollOption)[keyof typeof EnrollOption];

/** Whether another slide follows. */
export const enumIdViewType = { CONTINUE: 'CONTINUE', GOAHEAD: 'GOAHEAD', EMPTYSLIDE: 'EMPTYSLIDE' } as const;
export type enumIdViewType = keyof typeof enumIdViewType;

/** The result of the search for the appliance's access point. */
export const ApplianceNetworkFound = { UNKNOWN: 'UNKNOWN', FOUND: 'FOUND', NOT_FOUND: 'NOT_FOUND' } as const;
export type ApplianceNetworkFound = keyof typeof ApplianceNetworkFound;

/** `UNCONFIRMED`: the answer was lost, so the support may have the report. */
export const ReportEnrollment = { SENT: 'SENT', ERROR: 'ERROR', UNCONFIRMED: 'UNCONFIRMED' } as const;
export type ReportEnrollment = keyof typeof ReportEnrollment;

/** The second download that some appliances make after they have joined the home network. */
export const EppState = { DOWNLOADING: 'DOWNLOADING', DONE: 'DONE', FAILED: 'FAILED' } as const;
export type EppState = keyof typeof EppState;
