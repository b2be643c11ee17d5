import { isError } from '@/appliances/model/applianceErrors';
import type { Remedy, Troubleshooting } from '@/services/model/records/supportRecords';
import { fits, text } from '@/services/model/shape';
import type { ApplianceHelpParams } from '../../model/routes';

/** "E07", "07" and "7" are one code. A link may give a number. */
const plain = (code: unknown) =>
  String(code)
    .toUpperCase()
    .replace(/^E(?=0)/, '')
    .replace(/^0+/, '');

export const faultCodesOf = ({ errorCode, errorCodesHex }: ApplianceHelpParams): string[] =>
  [errorCodesHex ?? errorCode ?? []].flat().map(String).filter(isError);

const isTroubleshooting = (value: unknown): value is Troubleshooting =>
  fits(value, { remedies: [{ errorCode: text, title: text, steps: [{ title: text }] }] });

/** The remedies for these faults in the cloud's response; empty if the response is for another type of appliance. */
export function remediesFor(answer: unknown, applianceType: string, codes: readonly string[]): Remedy[] {
  if (!isTroubleshooting(answer) || answer.applianceType !== applianceType) return [];
  return codes.flatMap((code) => answer.remedies.find(({ errorCode }) => plain(errorCode) === plain(code)) ?? []);
}
