/*
 * Sorts the series of cordless vacuums into types, and gives the cards for choosing a type. The
 * type names serve as keys of seriesOf and as ids of the cards, so both are checked against the
 * same list.
 */
import { members } from '@/appliances/model/phases/members';
import { CVCSeries } from '@/appliances/model/series';
import type { IconIllustrativeName } from '@/media/icons/model/illustrativeIcons';

export const typeCVC = members('VacuumCleaner', 'Upright', 'Canister', 'MattressCleaner', 'WetDry');
export type TypeCVC = keyof typeof typeCVC;

const { TX2, TX3, TX8, TXQ, TR7, TR9, TM4, TM6, TM8, TB4, TB8, TBK6, TG6 } = CVCSeries;

/**
 * Whole series names are compared, including their case, so "tbk6" can't be mistaken for a
 * canister of the TB series. Each series should be in one list, as the first matching type wins.
 */
const seriesOf: Record<TypeCVC, readonly string[]> = {
  VacuumCleaner: [TX3, TX2, TX8, TXQ],
  Upright: [TR7, TR9],
  Canister: [TM4, TM6, TM8, TB4, TB8],
  MattressCleaner: [TBK6],
  WetDry: [TG6],
};

/** The type of a cordless vacuum. Unknown series are plain vacuum cleaners. */
export const checkTypeCVC = (series: string | undefined): TypeCVC =>
  Object.values(typeCVC).find((kind) => seriesOf[kind].includes(series ?? '')) ?? typeCVC.VacuumCleaner;

interface KindCard {
  id: TypeCVC;
  /** A text key. */
  label: string;
  iconName: IconIllustrativeName;
}

/**
 * The label is just the end of the text key: "UPRIGHT" becomes
 * "ENROLLMENT_COMMON.SERIAL_NUMBER.CVC_CARD_UPRIGHT".
 */
const card = (id: TypeCVC, label: string, iconName: IconIllustrativeName): KindCard => ({
  id,
  label: `ENROLLMENT_COMMON.SERIAL_NUMBER.CVC_CARD_${label}`,
  iconName,
});

/** The label and icon of each type. Wet floor cleaners have no card. */
export const seriesCVC: readonly KindCard[] = [
  card('VacuumCleaner', 'CORDLESS', 'icon.illustrative.vacuumCleaner'),
  card('Upright', 'UPRIGHT', 'icon.illustrative.vacuumUpright'),
  card('Canister', 'CANISTER', 'icon.illustrative.canister'),
  card('MattressCleaner', 'MATTRESS_CLEANER', 'icon.illustrative.mattress'),
];
