import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { isWC } from '@/appliances/model/ApplianceType';
import { waterHeaterSeriesCodes } from '@/appliances/model/series';

type Cellar = Pick<Appliance, 'applianceTypeName' | 'series' | 'connectivity' | 'lastShadow'>;

/** A wine list that is kept without an appliance. */
export const isVirtualCellar = (appliance?: Pick<Cellar, 'series'>): boolean =>
  appliance?.series === waterHeaterSeriesCodes.K_JD_48;

/** An appliance that keeps wine. */
export const isPhysicalCellar = (appliance?: Cellar): boolean =>
  isWC(appliance?.applianceTypeName) && !isVirtualCellar(appliance);

/** An appliance that takes commands. */
export const isConnectedCellar = (appliance?: Cellar): boolean =>
  appliance !== undefined && isPhysicalCellar(appliance) && !isContentsOnly(appliance);

/** The lower of two zones reports a target of its own. */
export const hasOneZone = (appliance?: Pick<Cellar, 'lastShadow'>): boolean =>
  !appliance?.lastShadow?.parameters?.tempSelZ2;
