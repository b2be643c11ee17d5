/*
 * Offers one link to an explanation that fits the phase, or nothing. helpOf picks the label
 * together with the function that explains, so the two can't get mixed up, and PhaseHelp gives
 * that function a way to open a popup, the assets and the series.
 */
import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { isWD, isWM } from '@/appliances/model/ApplianceType';
import { visibleButtonUnlockDoor } from '@/appliances/model/laundryTraits';
import { usePageNotification } from '@/notifications/usePageNotification';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getPauseContent } from '../model/pauseContent';
import { explainError, explainNoConnection, explainPause } from '../popups/explanations';
import type { DashboardFacts } from '../state/dashboardFacts';

/** Also for a series that has instructions of its own, but no key that unlocks the door. */
const explainsPause = (type: string, series: string | undefined) =>
  visibleButtonUnlockDoor(type, series) || ((isWM(type) || isWD(type)) && !!getPauseContent(series).text);

/**
 * A missing phase is treated as no connection, so the link for it also appears before a phase is
 * known.
 */
function helpOf({ phase = 'NOTCONNECTED', applianceType, series }: DashboardFacts) {
  if (phase === 'NOTCONNECTED') return { label: 'LAUNDRY.HELP.NO_CONNECTION', explain: explainNoConnection };
  // A dryer in error falls through to the end and gets no link.
  if (phase === 'ERROR' && applianceType !== 'TD') return { label: 'LAUNDRY.HELP.ERROR', explain: explainError };
  // The door matters for a pause alone, and just for a series that has something to explain.
  if (phase === 'PAUSE' && explainsPause(applianceType, series))
    return { label: 'LAUNDRY.HELP.OPEN_DOOR', explain: explainPause };
  return undefined;
}

/** A link to the explanation that people often need in this phase. */
export function PhaseHelp({ facts }: { facts: DashboardFacts }) {
  // Both hooks run before the early return below, as their order must not depend on the phase.
  const { immersivePopup } = usePageNotification();
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const help = helpOf(facts);
  if (!help) return null;
  return (
    <Button.Link
      label={translate(help.label)}
      onPress={() => help.explain((popup) => immersivePopup('', popup), assets, facts.series)}
    />
  );
}
