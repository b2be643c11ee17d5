/*
 * Shows the scanner's three current readings side by side, each with its bar, label, number and
 * unit. A table names the parameter and texts of each reading, and one component per row fetches
 * the value and draws it.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import { getTranslatedText, translate } from '@/app/core/translate';
import { numberOf, numberText } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { ReadingBar } from './ReadingBar';

/**
 * With as const the names stay literal types instead of plain strings, and the props of Reading
 * are derived from these rows.
 */
const readings = [
  { name: 'pm2p5', label: 'AS.DASHBOARD.PM25', unit: 'µg/m3' },
  { name: 'pm10', label: 'AS.DASHBOARD.PM10', unit: 'µg/m3' },
  { name: 'voc', label: 'AS.DASHBOARD.VOC', unit: 'AS.DASHBOARD.OF_HIGHEST_LEVEL' },
] as const;

function Reading({ name, label, unit }: (typeof readings)[number]) {
  // Dust is used as a percentage as it is, so 35 µg/m3 fills 35 per cent, while a voc of 3 fills
  // 75. Both 0 and undefined pass through the && unchanged and give a blank bar.
  const value = numberOf(useParameter(name));
  return (
    <Box flex={1} gap={8} accessible testID={`reading-${name}`}>
      {/* Vapours are told in four levels. */}
      <ReadingBar width={value && (name === 'voc' ? value * 25 : value)} />
      <Box alignItems="center">
        <Typography variant="body_sm_regular">{translate(label)}</Typography>
        <Typography variant="title_sm">{numberText(value)}</Typography>
        <Remark>{getTranslatedText(unit)}</Remark>
      </Box>
    </Box>
  );
}

/** The readings for fine dust, coarse dust and organic vapours. */
export const Readings = () => (
  <Box flexDirection="row" gap={12}>
    {readings.map((reading) => (
      <Reading key={reading.name} {...reading} />
    ))}
  </Box>
);
