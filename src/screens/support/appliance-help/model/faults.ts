import { isError } from '@/appliances/model/applianceErrors';
import { isWashing } from '@/appliances/model/ApplianceType';
import { getErrorCodes } from '@/appliances/model/getErrorCodes';
import type { FaultCatalogue } from '@/services/model/records/FaultCatalogue';
import type { Remedy, Troubleshooting } from '@/services/model/records/supportRecords';
import { fits, text } from '@/services/model/shape';
import { allEntries } from '../../maintenance/check-up/model/checkUpResults';
import type { ApplianceHelpParams } from '../../model/routes';

/** "E07", "07" and "7" are one code. A link may give a number. */
const plain = (code: unknown) =>
  String(code)
    .toUpperCase()
    .replace(/^E(?=0)/, '')
    .replace(/^0+/, '');

/** Laundry appliances and dishwashers report several faults as one number, with a bit for each. "E07" names a single one. */
export function faultCodesOf({ errorCode, errorCodesHex }: ApplianceHelpParams, applianceType?: string): string[] {
  const codes = [errorCodesHex ?? errorCode ?? []].flat().map(String).filter(isError);
  if (!isWashing(applianceType)) return codes;
  const masksOf = (code: string) => getErrorCodes(code).map((fault) => fault.errorCodesHex);
  return codes.flatMap((code) => (/^E0/i.test(code) ? code : masksOf(code)));
}

const isTroubleshooting = (value: unknown): value is Troubleshooting =>
  fits(value, { remedies: [{ errorCode: text, title: text, steps: [{ title: text }] }] });

/**
 * The remedies for these faults in the cloud's response, if it's for this type of appliance. What has none gets the
 * advice of the fault check.
 */
export function remediesFor(
  answer: unknown,
  applianceType: string,
  codes: readonly string[],
  catalogue: FaultCatalogue = {},
): Remedy[] {
  const remedies = isTroubleshooting(answer) && answer.applianceType === applianceType ? answer.remedies : [];
  const advice = allEntries(catalogue).map((fault) => ({ ...fault, steps: [fault] }));
  return codes.flatMap(
    (code) => [...remedies, ...advice].find(({ errorCode }) => plain(errorCode) === plain(code)) ?? [],
  );
}
