/** What the dashboard can open. The diffuser's drawer begins with its levels, or with its schedule. */
export type PanelOverlay = 'DIFFUSER' | 'DIFFUSER_SCHEDULE' | 'HUMIDIFIER' | 'HUMIDIFIER_TURN_OFF';
