/*
 * Lists the parameters of one kind as cards, each with an icon, a name, the current number and a
 * piece of advice. Two views of the same air are used side by side: the live values tell whether
 * something was measured at all, and the advice values feed the health check. A card without a
 * measurement stays in the list, but with a transparent dot and no remark.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { CoarseDust, FineDust, PollenBirch, PollenGrass, PollenOlive, PollenRagweed } from '@/generated/icons/air';
import type { AirQuality, AllergicProfile } from '@/services/model/records/air';
import { Dot } from '../components/Dot';
import { AQEnums } from '../model/bands';
import { adviceValuesOf, checkHealthAdvice } from '../model/checkHealthAdvice';
import { liveValuesOf, parametersOf, parameterTitle, type AirParameter } from '../model/outdoorAir';

/**
 * The `Record` type makes a new parameter without an icon a type error.
 */
const icons: Record<AirParameter, AnyIcon> = {
  PM10: CoarseDust,
  PM25: FineDust,
  birch: PollenBirch,
  grass: PollenGrass,
  olive: PollenOlive,
  ragweed: PollenRagweed,
};

interface ParameterCardsProps {
  type: AQEnums;
  air: AirQuality | undefined;
  profile: AllergicProfile | undefined;
}

/** The current value of each particle or pollen, with advice for the person. */
export function ParameterCards({ type, air, profile }: ParameterCardsProps) {
  // Keeps a missing reading as undefined, which `values` can't express. Both are needed: birch at
  // 0 gets its advice, while an olive that is missing gets none.
  const live = liveValuesOf(air);
  const values = adviceValuesOf(air);
  const isPollen = type === AQEnums.POLLEN;
  return (
    <Box gap={8} testID="Parameters">
      {parametersOf[type].map((name) => {
        const advice = checkHealthAdvice(values, { name }, profile);
        // The advice takes a missing value for 0, which would be said to be harmless.
        const isMeasured = live[name] !== undefined;
        // One advice holds texts and colours for pollen and for pollution, so the kind has to pick
        // the same side here and in the remark below.
        const color = isPollen ? advice.renderColorPollen : advice.renderColorPollution;
        return (
          <Box
            key={name}
            gap={4}
            padding={12}
            borderRadiusKey="kuv_sem_border_radius_md"
            backgroundColorKey="kuv_sem_color_surface_low"
            accessible
            testID={`parameter-${name}`}
          >
            <Box flexDirection="row" alignItems="center" gap={8}>
              <Dot color={isMeasured ? color : 'transparent'} />
              <IconMonochrome name={icons[name]} size="sm" />
              <Box flex={1}>
                <Typography variant="body_md_bold" numberOfLines={1}>
                  {translate(parameterTitle(name))}
                </Typography>
              </Box>
              <Typography variant="body_md_bold">{numberText(live[name], 0)}</Typography>
            </Box>
            {isMeasured && (
              <Remark>
                {translate(isPollen ? advice.renderDescriptionPollen : advice.renderDescriptionPollution)}
              </Remark>
            )}
          </Box>
        );
      })}
    </Box>
  );
}
