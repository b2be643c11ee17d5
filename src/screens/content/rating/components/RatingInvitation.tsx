/*
 * Shows the invitation as a modal card that walks through a small table of steps. The current step
 * selects the picture and texts from `steps` and the two handlers from `answers`, so a step needs
 * an entry in both. START only leads on to another step; the later steps end in
 * `closeStoreFeedback`, with true for a rating and false for a dismissal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { PopupCard } from '@/_shared/design-system/components/popup/PopupCard';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { useKeepClear } from '@/_shared/design-system/components/sheet/sheetClearance';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { isActiveBusy } from '@/appliances/state/isBusy';
import { useTurn } from '@/notifications/useTurn';
import { storeReview } from '@/platform/store-review/storeReview';
import { gotToStore } from '../../articles/gotToStore';
import { feedbackForm, openFeedbackForm } from '../../feedback/openFeedbackForm';

const steps = {
  START: {
    picture: 'GET_FEEDBACK',
    title: 'RATING.START.TITLE',
    text: 'RATING.START.TEXT',
    yes: 'RATING.START.YES',
    no: 'RATING.START.NO',
  },
  POSITIVE: {
    picture: 'FAVOURITE',
    title: 'RATING.POSITIVE.TITLE',
    text: 'RATING.POSITIVE.TEXT',
    yes: 'RATING.POSITIVE.YES',
    no: 'RATING.LATER',
  },
  NEGATIVE: {
    picture: 'MAIL',
    title: 'RATING.NEGATIVE.TITLE',
    text: 'RATING.NEGATIVE.TEXT',
    yes: 'RATING.NEGATIVE.YES',
    no: 'RATING.LATER',
  },
  /** In place of that, where there is no feedback form. */
  CONTACTS: {
    picture: 'MAIL',
    title: 'RATING.NEGATIVE.TITLE',
    text: 'RATING.CONTACTS.TEXT',
    yes: 'GLOBALS.GENERAL.GOT_IT',
    no: undefined,
  },
} as const;
/**
 * Derived from the table, so that a step added there doesn't compile until `answers` has handlers
 * for it.
 */
type Step = keyof typeof steps;

/** The two buttons, with the card's padding and margin below them. */
const BUTTONS_HEIGHT = 160;

interface RatingInvitationProps {
  name: string;
  closeStoreFeedback: (feedback: boolean) => void;
}

/** Asks how the app is liked, and then for a rating or an opinion. */
export function RatingInvitation({ name, closeStoreFeedback }: RatingInvitationProps) {
  const [step, setStep] = useState<Step>('START');
  const { bottom } = useSafeAreaInsets();
  // Zero until the first layout. The measured view carries the bottom inset as padding, so the
  // inset is part of this height.
  const [height, setHeight] = useState(0);
  // The selector is subscribed to, so the invitation asks for its turn only while the active
  // appliance isn't busy.
  const isVisible = useTurn(!useAppSelector(isActiveBusy));
  useKeepClear(isVisible, height, BUTTONS_HEIGHT);
  const dismiss = () => closeStoreFeedback(false);

  async function rate() {
    // Closed before the first await, so the card doesn't stay over the review dialog or the store.
    // The answer therefore counts as true even if `request` gives false and the store page is
    // opened instead.
    closeStoreFeedback(true);
    if (!(await storeReview.request())) await gotToStore();
  }
  // START's "no" looks for the feedback form at the moment of the tap, so a form that became
  // available after the first render still leads to NEGATIVE. NEGATIVE's "yes" passes on the
  // result of `openFeedbackForm`: with false it is recorded like a dismissal.
  const answers: Record<Step, { yes: () => void; no: () => void }> = {
    START: { yes: () => setStep('POSITIVE'), no: () => setStep(feedbackForm() ? 'NEGATIVE' : 'CONTACTS') },
    POSITIVE: { yes: () => void rate(), no: dismiss },
    NEGATIVE: { yes: () => closeStoreFeedback(openFeedbackForm()), no: dismiss },
    CONTACTS: { yes: dismiss, no: dismiss },
  };
  const { picture, title, text, yes, no } = steps[step];
  const heading = translate(title, { name });
  // CONTACTS has no label for "no", so `buttonSecondary` becomes undefined there. Its `no` handler
  // exists just to satisfy the Record type.
  const buttons = {
    buttonPrimary: { label: translate(yes), onPress: answers[step].yes },
    buttonSecondary: no && { label: translate(no), onPress: answers[step].no },
  };
  return (
    <CustomModal isVisible={isVisible} onClose={dismiss} accessibilityLabel={heading}>
      <View
        style={[styles.foot, { paddingBottom: bottom }]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <PopupCard onClose={dismiss} footer={<ButtonGroup {...buttons} />}>
          <Box alignItems="center" gap={8}>
            <Illustration name={picture} size="lg" />
            <SectionTitle textAlign="center">{heading}</SectionTitle>
            <Typography variant="body_md_regular" textAlign="center">
              {translate(text)}
            </Typography>
          </Box>
        </PopupCard>
      </View>
    </CustomModal>
  );
}

/**
 * The automatic top margin pushes the card to the lower edge, and `flexShrink` lets it give way
 * where the height is short.
 */
const styles = StyleSheet.create({ foot: { marginTop: 'auto', width: '100%', flexShrink: 1, alignItems: 'center' } });
