import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { getErrorCode, isError } from '@/appliances/model/applianceErrors';
import type { ParameterName } from '@/appliances/model/ParameterName';

/** A card's line, in the person's language. */
export interface Activity {
  text: string;
  /** The second line. */
  detail?: string;
  /** A countdown, which takes the second line. */
  timer?: string;
  isFault?: boolean;
}

export const says = (key: string, detail?: string): Activity => ({ text: translate(key), detail });
export const fault = (key = 'GLOBALS.APPLIANCE_STATUS.ERROR'): Activity => ({ text: translate(key), isFault: true });

export const hasError = (appliance: Appliance) => isError(getErrorCode(appliance));
export const reported = ({ lastShadow }: Appliance, name: ParameterName) => lastShadow?.parameters?.[name]?.parNewVal;
