import { Screen } from '@/app/core/Screen';
import { isAC, isWH } from '@/appliances/model/ApplianceType';
import { EnergyProviderCategory, SmartSolarProviders } from '@/services/configuration/model/configEnums';
import { categoryOf, hasTariff, type Provider } from './providers';
import type { SmartProgramsParams } from './routes';

/** Where the choice of a provider leads; nowhere for one of an unknown kind. */
export function providerRoute(provider: Provider, given: SmartProgramsParams, type: string, isProduction: boolean) {
  if (isProduction && provider.name === SmartSolarProviders.EDF) return { to: 'comingSoon' } as const;
  if (categoryOf(provider) === EnergyProviderCategory.SMARTSOLAR) {
    const fresh = { headerName: 'AC.PROGRAM_SCHEDULE.ENERGY_OPTIMIZED', energyOptimizer: true, edit: false };
    return {
      to: 'plan',
      name: given.navigationPath ?? Screen.EnergyOptimizedSchedule,
      params: { ...fresh, ...given, providerName: provider.name, isNew: true },
    } as const;
  }
  if (!hasTariff(provider)) return undefined;
  return isWH(type) || isAC(type)
    ? ({ to: 'schedule', params: { smartTariff: true, headerName: 'AC.HEADER_NAME.SCHEDULE_PROGRAM' } } as const)
    : ({ to: 'tariff', params: { info: { ...given.navigationParams } } } as const);
}
