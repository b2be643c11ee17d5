import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { programFacts } from '../model/programFacts';

interface Props {
  applianceType: string;
  programs: [name: string, CommandDefinition][];
  selected: string | undefined;
  onSelect: (name: string) => void;
}

/** The appliance's programs, of which one can be chosen. */
export function ProgramList({ applianceType, programs, selected, onSelect }: Props) {
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={translate('APPLIANCE_DASHBOARD.PROGRAMS')}
      style={styles.list}
    >
      {programs.map(([name, program]) => {
        const isSelected = name === selected;
        const title = translate(program.prStr ?? name);
        const facts =
          programFacts(applianceType, program) || translate((program.description as string | undefined) ?? '');
        return (
          <Box
            key={name}
            onPress={() => onSelect(name)}
            accessibilityRole="radio"
            accessibilityState={{ checked: isSelected }}
            accessibilityLabel={[title, facts].filter(Boolean).join(', ')}
            backgroundColorKey="kuv_sem_color_surface_containerLow"
            borderRadiusKey="kuv_sem_border_radius_lg"
            borderWidth={2}
            borderColor={isSelected ? colors.kuv_sem_color_indicator_primary : 'transparent'}
            style={styles.program}
            testID={`program-${name}`}
          >
            <View style={styles.texts}>
              <Typography variant="body_md_bold">{title}</Typography>
              <Typography variant="body_sm_regular" color={colors.kuv_sem_color_onSurface_secondary}>
                {facts}
              </Typography>
            </View>
            <Icon.Monochrome
              name={isSelected ? 'icon.common.icon-radio-filled' : 'icon.common.icon-radio-blank'}
              color={isSelected ? colors.kuv_sem_color_indicator_primary : colors.kuv_sem_color_onSurface_secondary}
            />
          </Box>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  program: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 10,
    paddingHorizontal: 14,
  },
  texts: { flex: 1, gap: 2 },
});
