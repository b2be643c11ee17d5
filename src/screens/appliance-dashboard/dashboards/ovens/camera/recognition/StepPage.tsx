/*
 * Lays out one step of the recognition as a page: header, picture, title, optional subtitle, the
 * caller's children and an optional hint box. The content holds its texts as translation keys,
 * which are translated here, while the caller supplies the behaviour. The same layout therefore
 * serves both the preheating and the wait for an answer.
 */
import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';
import { useCallText } from '@/app/frame/permissions/useCallText';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { StepContent } from '../model/getPreheatAnalyzingContent';

interface StepPageProps {
  content: StepContent;
  /** The action of the content's button. */
  button?: Omit<ButtonRecord, 'label'>;
  /** Shows the progress. */
  children?: ReactNode;
}

/** The layout of a step in the recognition. */
export function StepPage({ content, button, children }: StepPageProps) {
  const { header, title, subtitle, disclaimer, picture } = content;
  const callText = useCallText();
  // The button needs both halves: a label key from the content and an action from the caller.
  // TolvitasteRecognition passes no action while it waits, so its step has no button whatever the
  // content says.
  const buttonPrimary = button && content.button ? { ...button, label: translate(content.button) } : undefined;
  return (
    <PageFrame title={translate(header)} buttons={buttonPrimary && { buttonPrimary }}>
      <Picture source={{ uri: picture }} height={220} borderRadius={10} />
      <Box alignItems="center" gap={8}>
        <Typography variant="title_md" headingLevel={2} textAlign="center">
          {translate(title)}
        </Typography>
        {!!subtitle && (
          <Typography variant="body_md_regular" textAlign="center">
            {translate(subtitle)}
          </Typography>
        )}
      </Box>
      <Box alignItems="center">{children}</Box>
      {!!disclaimer && (
        <InfoBoxStandalone
          iconMonochromeName={GlyphMap['light-bulb-on']}
          description={callText(translate(disclaimer))}
        />
      )}
    </PageFrame>
  );
}
