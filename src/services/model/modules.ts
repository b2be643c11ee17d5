/** One of many parts of a response. Each can fail separately. */
export interface Module {
  success: boolean;
  payload: unknown;
}

/** What the home screen needs at the start, by module. */
export type HomeModule =
  | 'accessibilityBoxInfo'
  | 'activeFeedback'
  | 'activeOTACampaigns'
  | 'appFeatures'
  | 'appOperation'
  | 'appUpdate'
  | 'applianceConfiguration'
  | 'applianceHistory'
  | 'availableArticleLanguages'
  | 'draw'
  | 'enabledAnalytics'
  | 'feedback'
  | 'forceUpdateVersion'
  | 'gamification'
  | 'newFeatures'
  | 'pendingActions'
  | 'petTasks'
  | 'petTasksHistory'
  | 'pets'
  | 'pinnedAppliances'
  | 'popupServiceCommunication'
  | 'rmp'
  | 'sharing'
  | 'shopping'
  | 'userLinkedProviders'
  | 'widget'
  | 'wineBottlesCount';

/** What an appliance's dashboard needs, by module. */
export type DashboardModule =
  | 'adaptiveGoodNight'
  | 'airConditionerGroupSchedule'
  | 'airConditionerSchedule'
  | 'airToWaterConfiguration'
  | 'favoriteRecipes'
  | 'favourite'
  | 'jollyFunction'
  | 'lastCommandsGroups'
  | 'programListRules'
  | 'recipeFiltered'
  | 'recipeHistory'
  | 'recipes'
  | 'schedule'
  | 'userRecipes';

export type Modules<Name extends string> = { modules: { [Key in Name]?: Module } };

/** Creates a response in which all modules have succeeded. */
export const succeeded = <Name extends string>(payloads: { [Key in Name]?: unknown }): Modules<Name> => ({
  modules: Object.fromEntries(
    Object.entries(payloads).map(([name, payload]): [string, Module] => [name, { success: true, payload }]),
  ) as Modules<Name>['modules'],
});
