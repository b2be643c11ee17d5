/*
 * Sums up the outdoor air in one card: a ringed picture for each kind, coloured by its worst
 * value, and below them the foremost advice. The air and the profile come from `useOutdoorAir`,
 * which leaves the profile out without consent. As long as that hook reports a status, the page
 * status replaces the whole card.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { Typography } from '@/_shared/design-system/components/Typography';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { NO_VALUE } from '@/app/core/units';
import { AirCard } from '../../air-quality/components/AirCard';
import { ChartSkeleton } from '../../air-quality/components/ChartSkeleton';
import { RoundPicture } from '../../air-quality/components/RoundPicture';
import { AQEnums, bandOf } from '../../air-quality/model/bands';
import { foremostAdvice } from '../../air-quality/model/checkHealthAdvice';
import { liveValuesOf, parametersOf, parameterTitle, worstOf } from '../../air-quality/model/outdoorAir';
import { useOutdoorAir } from '../../air-quality/useOutdoorAir';
import { DetailsLink } from './DetailsLink';

/** The outdoor air and pollen levels, and the most relevant advice. */
export function OutdoorTab() {
  const { air, profile, status, onRetry } = useOutdoorAir();
  if (status) return <PageStatus status={status} onRetry={onRetry} skeleton={<ChartSkeleton />} />;

  // May be missing, in which case the block with the advice is left out and the link to the
  // details stays.
  const advice = foremostAdvice(air, profile);
  return (
    <AirCard testID="outdoor">
      <Typography variant="body_md_bold">{translate('AS.DASHBOARD.OUTSIDE_NOW')}</Typography>
      <Box flexDirection="row">
        {Object.values(AQEnums).map((kind) => {
          // One parameter stands for the whole kind. If birch is the worst pollen, for instance,
          // its load alone decides the ring and the title.
          const worst = worstOf(parametersOf[kind], liveValuesOf(air));
          // Without a worst value there is no band. The ring then turns transparent but keeps its
          // width, so both pictures stay aligned, and the title gives way to `NO_VALUE`.
          const band = worst && bandOf(kind, worst.load);
          return (
            <Box key={kind} flex={1} alignItems="center" accessible>
              <Box
                padding={3}
                marginBottom={8}
                borderWidth={4}
                borderRadius={48}
                borderColor={band?.color ?? 'transparent'}
              >
                <RoundPicture name={`outdoor-${kind}`} />
              </Box>
              <Typography variant="body_md_bold">{band ? translate(band.title) : NO_VALUE}</Typography>
              <Remark>{translate(`AS.DASHBOARD.OUTDOOR_${kind}`)}</Remark>
            </Box>
          );
        })}
      </Box>
      <Divider />
      {advice && (
        <Box gap={2} accessible>
          <Typography variant="body_sm_bold">
            {translate('AS.DASHBOARD.HEALTH_ADVICE', { subject: translate(parameterTitle(advice.name)) })}
          </Typography>
          <Typography variant="body_md_regular">{translate(advice.text)}</Typography>
        </Box>
      )}
      <DetailsLink screen={Screen.AQIParameters} />
    </AirCard>
  );
}
