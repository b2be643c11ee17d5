/*
 * Renders one line of the check-up's result, with a mark for faulty or fine and a title. With a
 * fault it can unfold the explanation passed as `children`. Whether it's open is decided by the
 * parent, which also handles the press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { Accordion } from '@/_shared/kuv-ui/components/rows/Accordion';
import { translate } from '@/app/core/translate';

interface Props {
  title: string;
  hasFault: boolean;
  /**
   * Has no effect without a fault, so a row whose fault disappears closes even if the parent still
   * counts it as open.
   */
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** Only a fault has something to explain, and opens. */
export function ResultRow({ title, hasFault, isOpen, onPress, children }: Props) {
  // Without a fault the mark is an accessible image of its own, so a screen reader can announce
  // that the part is fine. With one, `accessible` is off, so that the mark isn't a separate stop
  // inside the button.
  const header = (
    <View style={styles.header}>
      {/* With a fault the row is a button, which reads the mark out itself. */}
      <View
        accessible={!hasFault}
        role="img"
        aria-label={translate(hasFault ? 'SMART_CHECK_UP.HAS_FAULT' : 'SMART_CHECK_UP.IS_FINE')}
      >
        <IconMonochrome
          name={hasFault ? 'icon.cross.danger' : 'icon.cross.check'}
          colorKey={hasFault ? 'kuv_sem_color_state_error' : 'kuv_sem_color_state_onSuccessContainer'}
        />
      </View>
      <Typography variant="body_md_bold" style={styles.title}>
        {title}
      </Typography>
    </View>
  );
  // `hideContent` and `open` both depend on `hasFault`, so the two can't contradict each other.
  return (
    <Accordion
      noBackground
      header={header}
      content={<View style={styles.content}>{children}</View>}
      hideContent={!hasFault}
      open={hasFault && isOpen}
      onPress={onPress}
    />
  );
}

/**
 * The content's 50 at the start equals the header's padding of 14, its gap of 12 and 24 for the
 * mark, which lines the explanation up with the title if the mark is that wide.
 */
const styles = StyleSheet.create({
  header: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, paddingEnd: 48 },
  title: { flex: 1 },
  content: { gap: 8, paddingStart: 50, paddingEnd: 16, paddingBottom: 16 },
});
