import { isCoolingUnconnected, type Appliance } from '@/appliances/model/Appliance';
import { isWC } from '@/appliances/model/ApplianceType';
import { waterHeaterSeriesCodes } from '@/appliances/model/series';

type Cellar = Pick<Appliance, 'applianceTypeName' | 'series' | 'connectivity' | 'connectionStatus' | 'lastShadow'>;

/** Whether it's only a wine list, without an appliance. */
export const isVirtualCellar = (appliance?: Pick<Cellar, 'series'>): boolean =>
  appliance?.series === waterHeaterSeriesCodes.K_JD_48;

/** Whether it's a real appliance. */
export const isPhysicalCellar = (appliance?: Cellar): boolean =>
  isWC(appliance?.applianceTypeName) && !isVirtualCellar(appliance);

/** Whether it's an appliance that accepts commands. */
export const isConnectedCellar = (appliance?: Cellar): boolean =>
  appliance !== undefined && isPhysicalCellar(appliance) && !isCoolingUnconnected(appliance);

/** Only cellars with two zones report a second target temperature. */
export const hasOneZone = (appliance?: Pick<Cellar, 'lastShadow'>): boolean =>
  !appliance?.lastShadow?.parameters?.tempSelZ2;
