/*
 * Turns the reports of past cookings into cards on two tabs, the latest ones and the favourites.
 * The button on a card makes a new plan from the report and hands it to the caller, which decides
 * how to start it. An obstacle disables the buttons on all cards.
 */
import { ProgramShelf } from '@/_shared/blocks/program-cards/ProgramShelf';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { useScale } from '../components/useProbe';
import { emptyStateDataMap, tabsDataMap } from './dashboardTabs';
import { planOf } from '../model/plans';
import type { ProbePlan, ProbeProgram } from '../model/ProbeProgram';
import { reportCard } from '../reports/reportCard';
import { probeSelectors } from '../state/accessoriesSlice';

interface CookingShelfProps {
  id: string;
  onStart: (plan: ProbePlan) => void;
  /**
   * The reason shown on the disabled buttons. Undefined if cooking can start.
   */
  obstacle: ButtonRecord['disabledReason'];
}

/**
 * Limits the first tab only. Favourites are picked from all reports, so one in seventh place still
 * appears there.
 */
const LAST_SHOWN = 5;

/** Recent and favourite cookings, which can be repeated. */
export function CookingShelf({ id, onStart, obstacle }: CookingShelfProps) {
  // The newest report is expected first, since the first tab takes its cards from the start of the
  // list.
  const reports = useAppSelector((state) => probeSelectors.getReportsOf(state, id));
  const scale = useScale(id);
  const today = useToday();
  const [last, favourites] = tabsDataMap.SP;
  const { title, buttonName, buttonAction } = emptyStateDataMap.SP;
  // Serves both tabs, so a recent favourite gets the same card twice.
  const card = (report: ProbeProgram) => ({
    ...reportCard(report, scale, today),
    button: {
      label: translate('PROBE.COOK_AGAIN'),
      onPress: () => onStart(planOf(report)),
      isDisabled: !!obstacle,
      disabledReason: obstacle,
    },
  });
  return (
    <ProgramShelf
      last={{
        label: translate(last.title),
        cards: reports.slice(0, LAST_SHOWN).map(card),
        emptyState: {
          illustrationName: 'NO_DISHES',
          description: translate(title),
          button: { label: translate(buttonName), onPress: buttonAction },
        },
      }}
      favourites={{
        label: translate(favourites.title),
        cards: reports.filter(({ isFavorite }) => isFavorite).map(card),
        emptyState: { description: translate('PROBE.NO_FAVOURITES') },
      }}
    />
  );
}
