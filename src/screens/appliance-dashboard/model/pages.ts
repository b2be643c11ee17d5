/** Plain pages that stand in for the final ones. Their routes are the app's own. */
export const DashboardPage = {
  ApplianceHistory: 'ApplianceHistory',
  ApplianceName: 'ApplianceName',
  Favourites: 'Favourites',
  FavouriteReminder: 'FavouriteReminder',
  NewFavourite: 'NewFavourite',
} as const;
