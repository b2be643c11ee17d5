/*
 * Draws one probe as a radio option with its title, battery and status. The card keeps no state:
 * the parent says whether it's selected and handles the press. Selection changes the colours of
 * the text, icons and background together, so the parts must all take them from the same flag.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconChar } from '@/_shared/kuv-ui/components/visuals/IconChar';
import { translate } from '@/app/core/translate';
import { NO_VALUE, withUnit } from '@/app/core/units';
import type { ProbeInfo } from '../../../ovens/model/getProbeInfoList';
import { ProbeBatteryIcon } from './ProbeBatteryIcon';

interface ProbeCardProps {
  probe: ProbeInfo;
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

export function ProbeCard({ probe: { idProbe, battery, status }, title, isSelected, onPress }: ProbeCardProps) {
  const color = isSelected ? colors.veniceBlu : colors.mineShaft;
  // Shared by all the icons, so the battery and status rows line up and change colour with the
  // text.
  const glyph = { color, fontSize: 32 };
  // Labels stay text keys until they are drawn, because they also serve as React keys and must
  // differ from row to row. An unknown battery shows the placeholder, whereas 0 shows as a real
  // percentage and replaces the reported status with EMPTY.
  const rows = [
    {
      icon: <ProbeBatteryIcon battery={battery} style={glyph} />,
      label: 'GUIDED.PROBE.BATTERY',
      value: battery === undefined ? NO_VALUE : withUnit(battery, '%'),
    },
    {
      icon: <IconChar iconName="vokra317-temp-on" style={glyph} />,
      label: 'GUIDED.PROBE.STATUS',
      value: translate(`GUIDED.PROBE.${battery === 0 ? 'EMPTY' : status}`),
    },
  ];
  // The dividing line takes 2 units either way, as height 2 or as height 1 plus a margin of 1, so
  // the card doesn't change its height when selected.
  return (
    <CustomPressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={onPress}
      testID={`choice-${idProbe}`}
    >
      <Box gap={10} padding={16} borderRadius={10} backgroundColor={isSelected ? colors.botticelli : colors.solidWhite}>
        <Box flexDirection="row" alignItems="center" gap={12}>
          <IconChar iconName="hobs-general-probe" style={glyph} />
          <Typography variant="title_sm" color={color}>
            {title}
          </Typography>
        </Box>
        <Box
          height={isSelected ? 1 : 2}
          marginBottom={isSelected ? 1 : 0}
          backgroundColor={isSelected ? color : colors.wildSand}
        />
        {rows.map(({ icon, label, value }) => (
          <Box key={label} flexDirection="row" alignItems="center" gap={12}>
            {icon}
            <Box flex={1}>
              <Typography variant="body_md_regular" color={color}>
                {translate(label)}
              </Typography>
            </Box>
            <Typography variant="body_md_bold" color={color}>
              {value}
            </Typography>
          </Box>
        ))}
      </Box>
    </CustomPressable>
  );
}
