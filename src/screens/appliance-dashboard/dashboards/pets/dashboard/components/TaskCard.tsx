/*
 * Draws one task as a card with its texts at the top and the pet, date and category at the foot.
 */
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { ButtonTextPill } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextPill';
import { translate } from '@/app/core/translate';
import type { Pet } from '@/services/model/records/Pet';
import { PetPhoto } from '../../components/PetPhoto';

interface TaskCardProps {
  title: string;
  description?: string;
  /**
   * Without a pet the photo is left out, and the date moves to the start of the foot.
   */
  pet?: Pet;
  date: string;
  /**
   * A text key, unlike the title, description and date, which are shown as they are.
   */
  category: string;
  onPress: () => void;
}

/**
 * The pills are `disabled` because they only show text; the press belongs to the whole card.
 */
export const TaskCard = ({ title, description, pet, date, category, onPress }: TaskCardProps) => (
  <CardFrame onPress={onPress} width={272} minHeight={144} padding={16} gap={12} borderRadius={16}>
    <View style={styles.texts}>
      <Typography variant="body_md_bold" numberOfLines={1}>
        {title}
      </Typography>
      {!!description && (
        <Typography variant="body_sm_regular" numberOfLines={2}>
          {description}
        </Typography>
      )}
    </View>
    <View style={styles.foot}>
      {pet && <PetPhoto pet={pet} size={32} />}
      <ButtonTextPill disabled>{date}</ButtonTextPill>
      <ButtonTextPill disabled customButtonStyle={styles.category}>
        {translate(category)}
      </ButtonTextPill>
    </View>
  </CardFrame>
);

/**
 * `flex: 1` on the texts pushes the foot to the bottom of the card, also when there is no
 * description. `flexShrink` lets a long category get narrower, as React Native doesn't shrink
 * items by default.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: 4 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  category: { flexShrink: 1 },
});
