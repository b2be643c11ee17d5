/*
 * Navigates from the cooking dashboard to programs and recipes. Program screens exist once for
 * microwaves and once for ovens, so those functions need the appliance type; the recipe functions
 * don't.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { isMW } from '@/appliances/model/ApplianceType';
import type { CookingDetailParams } from '../programs/model/routes';

export const openProgram = (applianceType: string, params: CookingDetailParams) =>
  NavigationService.navigate(isMW(applianceType) ? 'MWProgramDetails' : 'QemProgramDetail', params);

export const openAllPrograms = (applianceType: string) =>
  NavigationService.navigate(isMW(applianceType) ? 'MicrowavePrograms' : 'QemPrograms');

export const openRecipe = (id: string) => NavigationService.navigate('RecipeDetail', { id, fromDashboard: true });

export const openOwnRecipe = (id: string) => NavigationService.navigate('RecipeCustomDetail', { id });

/**
 * The recipes are a tab, so the target is the dashboard with tabs, and the tab goes along as a
 * parameter.
 */
export const openRecipes = () =>
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.Recipes });
