/*
 * Decides before a start whether the tanks it doses from give cause to stop, and asks the person
 * if so. Two findings feed one popup: the names of multi-tank liquids that can't dose, and the
 * first low-tank warning that fits the program's values. A stored mark per appliance can silence a
 * low-tank warning, while a tank that can't dose is asked about regardless of marks. Marks are
 * checked against the current levels before they are consulted, even when nothing is shown in the
 * end.
 */
import { translate } from '@/app/core/translate';
import { isAutodoseMultiTankParam, liquidOf } from '@/appliances/model/autodoseTanks';
import { hasFlag, LaundryFlag } from '@/appliances/model/laundryStatus';
import { hasTrait } from '@/appliances/model/laundryTraits';
import { parameterOf } from '@/appliances/model/parameterOf';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { detailText } from '@/programs/detail/model/detailText';
import { cannotDose, tankBadge } from '@/programs/detail/model/levelBadges';
import { getBoxLiquid, SET_ASIDE } from '@/programs/engine/model/options/multiTank';
import { isOn } from '@/programs/engine/model/values';
import { pause } from '../ask';
import type { ProgramStart } from '../model/ProgramStart';
import { assetAddress } from '../assetAddress';
import { subjectOf, type Subject } from '../subjectOf';

/**
 * A tank counts as dosed from when any name in dosedBy is on in the program's values, so either
 * the switch or the percentage is enough.
 */
const tanks = {
  detergent: { low: LaundryFlag.DETERGENT_LOW, dosedBy: ['autoDetergentStatus', 'detergentPercent'] },
  softener: { low: LaundryFlag.SOFTENER_LOW, dosedBy: ['autoSoftenerStatus', 'softenerPercent'] },
} as const;

type Tank = (typeof tanks)[keyof typeof tanks];

/** Only the first matching warning is shown. */
const warnings = [
  { of: [tanks.detergent, tanks.softener], name: 'SOFTENER_DETERGENT', alert: 'detAndSoftAlert' },
  { of: [tanks.detergent], name: 'DETERGENT', alert: 'detergentAlert' },
  { of: [tanks.softener], name: 'SOFTENER', alert: 'softnerAlert' },
] as const;

type Warning = (typeof warnings)[number];

/** The liquids of tanks that can't dose. Of more than two tanks each has a dose and a state of its own. */
const missingLiquids = ({ appliance, values }: Subject) =>
  Object.entries(values).flatMap(([key, dose]) => {
    const isDosed = isAutodoseMultiTankParam(key) && isOn(dose) && dose !== SET_ASIDE;
    if (!isDosed || !cannotDose(tankBadge(appliance, key))) return [];
    const liquid = parameterOf(appliance.lastShadow?.parameters, getBoxLiquid(key))?.parNewVal;
    return translate(liquidOf(liquid).label);
  });

/** Warns of a tank that the program doses from and that is nearly empty, or can't dose at all. */
export const showAutodoseExhausted: StartQuestion<ProgramStart> = async (start, asking) => {
  const { macAddress, dispatch, popup } = asking;
  const subject = subjectOf(start, asking);
  const { state, appliance, values } = subject;
  const tank = missingLiquids(subject).join(', ');
  const isLow = ({ low }: Tank) => hasFlag(appliance, low);
  // The pair comes first in the list, so two low tanks give one combined warning. If both are low
  // but the program doses detergent alone, the pair fails on the softener and DETERGENT matches.
  const warning = warnings.find(({ of }) =>
    of.every((each) => isLow(each) && each.dosedBy.some((name) => isOn(values[name]))),
  );

  const remember = (alerts: readonly Warning[]) => {
    const marks = Object.fromEntries(alerts.map(({ alert }) => [alert, true]));
    dispatch(notificationsSlice.actions.setAlertAutodose({ id: macAddress, values: marks }));
  };
  const known = notificationsSlice.selectors.alertsAutodose(state)[macAddress] ?? {};
  // A tank that has been refilled is told again when it runs low.
  const acknowledged = warnings.filter(({ of, alert }) => known[alert] && of.every(isLow));
  // Fewer acknowledged than known means that a mark no longer holds: with detAndSoftAlert stored
  // and the detergent refilled, 0 < 1 and the marks are written again without it.
  if (acknowledged.length < Object.keys(known).length) remember(acknowledged);
  if (!tank && (!warning || acknowledged.includes(warning))) return start;

  // Without a warning the name merely picks the picture, since the texts then come from the tank
  // that can't dose.
  const name = warning?.name ?? 'DETERGENT';
  const low = `WASHING_CMD&CTRL.AUTODOSE.${name}`;
  await pause(300);
  const answer = await popup<'goOn'>((say) => ({
    id: NotificationIds.WASH_ID.START_AUTODOSE_EXHAUSTED,
    notificationTypes: 'immersivePopup',
    props: {
      imageUri: assetAddress(state, `MODAL.WD_WM.AUTODOSE_${name}`),
      title: tank ? detailText('TANK_ALERT_TITLE', { tank }) : translate(`${low}_TITLE`),
      description: tank ? detailText('TANK_ALERT_DESCRIPTION') : translate(`${low}_DESCRIPTION`),
      tipText: translate('WASHING_CMD&CTRL.AUTODOSE.INFO_CARD'),
      primaryButtonText: translate('GLOBALS.GENERAL.CANCEL_TO_REFILL'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CONTINUE_ANYWAY'),
      onPressSecondaryButton: () => say('goOn'),
      isCloseButtonVisible: true,
    },
  }));
  if (answer !== 'goOn') return CANCEL;
  // A mark is set after going on, not after cancelling, so whoever leaves to refill is warned
  // again next time. A warning that was already acknowledged may be in the list twice, which the
  // object of marks collapses.
  if (warning && hasTrait(appliance.series, 'warnsOfDosingOnce')) remember([...acknowledged, warning]);
  return start;
};
