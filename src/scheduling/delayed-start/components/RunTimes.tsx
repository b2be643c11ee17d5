/*
 * Shows the start and end of a run side by side, each as a caption, a time and a day. Without an
 * end, the start has the row to itself.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { timeOfDay, timeText, type Moment } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { getDayString } from '../../model/scheduleRows';

/**
 * `edge` makes both the translation key and the test id: `STARTS` gives `DELAYED_START.STARTS` and
 * `run-starts`, which the form's test looks for, so renaming it affects all three.
 */
function Edge({ edge, moment }: { edge: 'STARTS' | 'ENDS'; moment: Moment }) {
  const today = useToday();
  return (
    <Box flex={1} accessible testID={`run-${edge.toLowerCase()}`}>
      <Typography variant="body_sm_regular">{translate(`DELAYED_START.${edge}`)}</Typography>
      <Typography variant="title_md">{timeText(timeOfDay(moment))}</Typography>
      <Typography variant="body_sm_regular">{getDayString(moment, today)}</Typography>
    </Box>
  );
}

/** When a program will start and, where its duration is known, end. */
export const RunTimes = ({ start, end }: { start: Moment; end?: Moment }) => (
  <Box flexGrow={1} flexDirection="row" gap={16}>
    <Edge edge="STARTS" moment={start} />
    {end !== undefined && <Edge edge="ENDS" moment={end} />}
  </Box>
);
