declare module '@/screens/appliance-dashboard/model/routes' {
  interface DashboardParams {
    /** The person comes to a dryer with the load that their washing machine has just finished. */
    syncCycle?: unknown;
  }
}
