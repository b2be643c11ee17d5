/*
 * Lays out the page that the check and the update share: the appliance's icon inside a ring, a
 * title with a description, and optional content and button. It holds no update state of its own.
 * The callers choose the texts and the mark, while the appliance's picture comes from the store.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { TickMark } from '@/generated/icons/firmware';
import { ApplianceIcon } from './ApplianceIcon';
import { InfiniteLoader } from './InfiniteLoader';

interface UpdatePageProps {
  title: string;
  description: string;
  /** The ring turns while something goes on, and has a tick when all is well. */
  mark?: 'busy' | 'done';
  /**
   * Without one, the frame gets no buttons at all, as on the pages that only wait.
   */
  button?: ButtonRecord;
  children?: ReactNode;
}

/** The open appliance in a ring, and how its firmware stands. */
export function UpdatePage({ title, description, mark, button, children }: UpdatePageProps) {
  const { colors } = useDesignSystem().semanticTkn;
  // With no appliance record, all three are undefined and the page still renders.
  const { applianceTypeName, brand, seriesVersion } = useApplianceRecord() ?? {};
  // The mark is also the loader's key, so a change from busy to done mounts a new ring instead of
  // passing a new `start` to the old one. Title and description are joined into one text with the
  // role of a status, so that they are spoken together.
  return (
    <PageFrame title={translate('APPLIANCE_SETTINGS.FIRMWARE')} buttons={button && { buttonPrimary: button }}>
      <View style={styles.picture}>
        <InfiniteLoader
          key={mark}
          start={mark === 'busy'}
          size={184}
          width={6}
          primaryColor={colors.kuv_sem_color_indicator_primary}
          secondaryColor="transparent"
          showCircleBackGround
        >
          <ApplianceIcon type={applianceTypeName} brand={brand} seriesVersion={seriesVersion} size={112} />
        </InfiniteLoader>
        {mark === 'done' && (
          <View style={[styles.badge, { borderColor: colors.kuv_sem_color_surface_low }]}>
            <TickMark />
          </View>
        )}
      </View>
      <Spoken text={`${title}\n${description}`} role="status" style={styles.texts}>
        <Typography variant="title_md" headingLevel={2} textAlign="center">
          {title}
        </Typography>
        <Typography variant="body_md_regular" textAlign="center" color={colors.kuv_sem_color_onSurface_secondary}>
          {description}
        </Typography>
      </Spoken>
      {children}
    </PageFrame>
  );
}

/**
 * The badge is placed against the picture's box, which shrinks to the ring because it is centred,
 * and overhangs it by 4. A radius of 31 on a width of 61 makes it a circle. Its border of 5 leaves
 * 51 of green, and has the surface's colour to set it off from the ring.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: 32 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 61,
    height: 61,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 31,
    borderWidth: 5,
    backgroundColor: '#45B643',
  },
  texts: { gap: 4 },
});
