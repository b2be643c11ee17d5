import { airConditioners } from '@/appliances/catalogue/families/airConditioners';
import { dishwashers } from '@/appliances/catalogue/families/dishwashers';
import { dryers } from '@/appliances/catalogue/families/dryers';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import { heatPumpWaterHeaters, inverters, waterHeaters } from '@/appliances/catalogue/families/waterHeaters';
import { ProviderType } from '@/services/configuration/model/configEnums';
import type { Household } from './Household';

/** A house with panels on its roof, and a tariff that changes by the hour. */
export const energyHome: Household = {
  email: 'energy@kuv.example',
  name: 'Elena',
  surname: 'Marino',
  country: 'IT',
  energyProviders: [ProviderType.EDISON, ProviderType.OCTOPUS],
  appliances: [
    { model: washerDryers.kormelPro, nickName: 'Washer-dryer', lastPrograms: ['PROGRAMS.WM_WD.MIXED'] },
    { model: dryers.kw5, nickName: 'Dryer', lastPrograms: ['PROGRAMS.TD.COTTON'] },
    { model: dishwashers.q36, nickName: 'Dishwasher', lastPrograms: ['PROGRAMS.DW.ECO'] },
    { model: airConditioners.room, nickName: 'Living room', status: { onOffStatus: '0' } },
    { model: airConditioners.smallRoom, nickName: 'Bedroom', status: { onOffStatus: '0' } },
    { model: waterHeaters.wq5, nickName: 'Bathroom boiler' },
    { model: heatPumpWaterHeaters.usual, nickName: 'Hot water' },
    { model: inverters.inverter, nickName: 'Solar roof' },
  ],
};
