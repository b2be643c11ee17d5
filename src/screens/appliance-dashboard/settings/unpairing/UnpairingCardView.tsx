/*
 * Draws one card of the unpairing carousel: a title, one or two lines with an icon, and sometimes
 * a button. The mode decides whether the lines appear as warnings or as steps of the guide, and
 * whether the guide is offered.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { RaisedFinger } from '@/generated/icons/settings';
import { UnpairingMode, type UnpairingCard } from './model/unpairingCards';

/**
 * `text` is a text key. The flexible box takes the width left by the icon, so long texts wrap
 * beside it.
 */
const Line = ({ icon, text }: { icon: AnyIcon; text: string }) => (
  <Box flexDirection="row" gap={12}>
    <Icon.Monochrome name={icon} size="md" colorKey="kuv_sem_color_onSurface_primary" />
    <Box flex={1}>
      <Typography variant="body_md_regular">{translate(text)}</Typography>
    </Box>
  </Box>
);

interface Props {
  card: UnpairingCard;
  mode: UnpairingMode;
  onGuide: () => void;
}

export function UnpairingCardView({ card: { title, description, description_2, link }, mode, onGuide }: Props) {
  const isStep = mode === UnpairingMode.GUIDES;
  const guide = { label: 'APPLIANCE_UNPAIRING.BUTTON.GUIDED_PROCEDURE', onPress: onGuide };
  // A card's own link wins over the guide, so a linked card doesn't offer the guide even in
  // `OFFERS_GUIDE`. With neither, this is `false` and no button is drawn.
  const button = link
    ? { label: link.label, onPress: () => NavigationService.navigate(link.route) }
    : mode === UnpairingMode.OFFERS_GUIDE && guide;
  // The illustration comes first so that the texts are painted over it. A second description is
  // shown only for a step, even if the card has one in another mode.
  return (
    <Box style={styles.card} backgroundColorKey="kuv_sem_color_surface_containerLow">
      <View style={styles.behind}>
        <Illustration name="NO_APPLIANCES" size="xl" />
      </View>
      <Typography variant="title_xs">{translate(title)}</Typography>
      <Line icon={isStep ? RaisedFinger : 'icon.cross.danger'} text={description} />
      {isStep && !!description_2 && <Line icon={RaisedFinger} text={description_2} />}
      {button && (
        <View style={styles.button}>
          <Button.Action isFullWidth label={translate(button.label)} onPress={button.onPress} />
        </View>
      )}
    </Box>
  );
}

/**
 * `behind` takes the illustration out of the layout, and the card clips what sticks out. The
 * automatic top margin pushes the button to the bottom edge, however short the text is.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, minHeight: 220, borderRadius: 10, padding: 20, gap: 16, overflow: 'hidden' },
  behind: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', opacity: 0.06 },
  button: { minWidth: '60%', alignSelf: 'center', marginTop: 'auto' },
});
