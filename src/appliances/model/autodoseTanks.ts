import { translate } from '@/app/core/translate';
import { doseOption, type ParameterOption } from './parameterOptions';

/** Appliances with several tanks have a parameter for each of them; its digits are the tank's number. */
const tankParameter = /^autodosePercentBox\d+$/;

export const isAutodoseMultiTankParam = (key: string) => tankParameter.test(key);

/** What a tank can hold. The status names it by its code, the configuration by its letter. */
const liquids = [
  { code: '2', letter: 'D', label: 'AUTODOSE.LIQUID.DETERGENT' },
  { code: '1', letter: 'S', label: 'AUTODOSE.LIQUID.SOFTENER' },
  { code: '3', letter: 'W', label: 'AUTODOSE.LIQUID.DELICATES' },
  { code: '4', letter: 'B', label: 'AUTODOSE.LIQUID.STAIN_REMOVER' },
] as const;
export type Liquid = (typeof liquids)[number]['letter'];

/** What isn't known is taken for detergent. */
export const liquidOf = (name: string | undefined) =>
  liquids.find(({ code, letter }) => name === code || name === letter) ?? liquids[0];

/** What a level is called beside its value. Off has no value to stand beside. */
export const externalLabel = (level: string) =>
  translate(level === 'OFF' ? 'AUTODOSE.SETTING.TITLE_OFF' : `AUTODOSE.SETTING.TITLE_${level}_NP`);

/** The levels of one tank. Names and values belong together by their place in the lists. */
export const getMultiTankOptions = (
  levels: readonly string[],
  values: readonly (string | number)[],
  current: unknown,
  liquid: string,
): ParameterOption[] =>
  values.slice(0, levels.length).map((value, index) => {
    const level = levels[index]!.toUpperCase();
    const option = doseOption(level, {
      value: String(value),
      isSelected: String(value) === String(current),
      additionalInfo: { externalLabel: externalLabel(level), liquidTypeLabelKey: liquidOf(liquid).label },
    });
    return { ...option, label: translate(option.label, { value }) };
  });
