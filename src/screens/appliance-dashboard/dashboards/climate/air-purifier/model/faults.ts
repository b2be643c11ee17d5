import { translate } from '@/app/core/translate';
import { isError } from '@/appliances/model/applianceErrors';
import { ApplianceType } from '@/appliances/model/ApplianceType';
import { masksOf } from '@/appliances/model/getErrorCodes';

/** The carbon monoxide sensor doesn't respond. */
export const DEAD_SENSOR = '1000';
/** The bit masks of the faults that have a help page. */
const allErrors = ['02', '04', '10', '20', '80', '100', '200', '800', DEAD_SENSOR, '2000'];
/** Something needs refilling or replacing, but the purifier still cleans the air. */
const softErrors = ['10', '20', '80'];

function holdsOnly(errorCode: string, known: readonly string[]) {
  const masks = masksOf(errorCode);
  return masks.length > 0 && masks.every((mask) => known.includes(mask));
}

export const isKnownError = (errorCode: string) => holdsOnly(errorCode, allErrors);
export const isSoftError = (errorCode: string) => holdsOnly(errorCode, softErrors);
export const isHardError = (errorCode: string) => isError(errorCode) && !isSoftError(errorCode);

export const titleOfError = (mask: string, applianceType: string | undefined) =>
  applianceType === ApplianceType.AP && allErrors.includes(mask)
    ? translate(`TROUBLESHOOTING:MORDAN:AP.529.E:${mask}:TITLE`)
    : undefined;
