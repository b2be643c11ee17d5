/** The drawers and dialogs of the dashboard. The diffuser's drawer can open with its levels or with its schedule. */
export type PanelOverlay = 'DIFFUSER' | 'DIFFUSER_SCHEDULE' | 'HUMIDIFIER' | 'HUMIDIFIER_TURN_OFF';
