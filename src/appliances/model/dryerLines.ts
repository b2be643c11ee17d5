import { isTD } from './ApplianceType';

export const isTD4k1 = (type: string | undefined, series: string | undefined) => isTD(type) && series === '4k1';

/** Takes the attributes of a dryer's model. This line has filters of its own kind. */
export const isTDQirm = ({ seriesVersion }: Readonly<Record<string, string | undefined>>) => seriesVersion === 'qirm';
