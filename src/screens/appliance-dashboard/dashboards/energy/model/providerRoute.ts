/*
 * Decides which page a provider leads to, from its category, the appliance type and the
 * environment. The result's `to` tells the caller which shape the params have.
 */
import { Screen } from '@/app/core/Screen';
import { isAC, isWH } from '@/appliances/model/ApplianceType';
import { EnergyProviderCategory, isProvider, SmartSolarProviders } from '@/services/configuration/model/configEnums';
import { categoryOf, hasTariff, type Provider } from './providers';
import type { SmartProgramsParams } from './routes';

/** The page to open for a provider; undefined for an unknown type of provider. */
export function providerRoute(provider: Provider, given: SmartProgramsParams, type: string, isProduction: boolean) {
  // Tested before the category, so in production it wins over the plan page.
  if (isProduction && isProvider(provider.name, SmartSolarProviders.EDF)) return { to: 'comingSoon' } as const;
  if (categoryOf(provider) === EnergyProviderCategory.SMARTSOLAR) {
    const name = given.navigationPath ?? Screen.EnergyOptimizedSchedule;
    return { to: 'plan', name, params: { ...given, providerName: provider.name } } as const;
  }
  if (!hasTariff(provider)) return undefined;
  // Type 'HW' with a tariff provider gives 'schedule'; a type matching none of the three tests
  // gives 'tariff', with empty `info` if there are no navigationParams.
  return isWH(type) || type === 'HW' || isAC(type)
    ? ({ to: 'schedule', params: { smartTariff: true, headerName: 'AC.HEADER_NAME.SCHEDULE_PROGRAM' } } as const)
    : ({ to: 'tariff', params: { info: { ...given.navigationParams } } } as const);
}
