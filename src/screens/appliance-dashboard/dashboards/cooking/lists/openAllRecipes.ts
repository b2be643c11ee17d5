/*
 * Navigates to the full recipe list without passing any route parameters.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

export const openAllRecipes = () => NavigationService.navigate(Screen.AllRecipes);
