/*
 * Shows the profile of the selected pet: a header, then sections for the general facts, the
 * medical facts and the contacts. usePetProfile supplies the state of the photo and of scrolling,
 * and the field models turn the pet into titles and texts. Each section links to its own editor
 * and shows an invitation while it has no content. The header stays in place above the scrolling
 * content, except with large text, when it scrolls along.
 */
import type { ReactNode } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { Box } from '@/_shared/design-system/components/Box';
import { DSScrollView } from '@/_shared/design-system/components/DSScrollView';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName } from '@/app/core/Routes';
import { translate } from '@/app/core/translate';
import { withPet } from '../components/withPet';
import { aboutSections, aboutTexts } from '../fields/model/aboutFields';
import { medicalSections, medicalTexts } from '../fields/model/medicalFields';
import { fieldsShown, fieldText, type PetFieldSection, type PetTexts } from '../fields/model/PetField';
import { PetContactRows } from './PetContactRows';
import { PetMicrochipInfo } from './PetMicrochipInfo';
import { PetProfileHeader } from './PetProfileHeader';
import { usePetProfile } from './usePetProfile';

interface SectionProps {
  /**
   * A translation key, like `invitation`; Section translates both itself.
   */
  title: string;
  /**
   * The route that the edit link opens. It's also part of the section's test ID.
   */
  editor: RouteName;
  /** Shown if there is no content yet. */
  invitation: string;
  /**
   * Must be falsy, not an element that draws nothing, for the invitation to appear.
   */
  children: ReactNode;
}

function Section({ title, editor, invitation, children }: SectionProps) {
  // The visible label is the same in all sections, so the accessibility label adds the title, in
  // the form "label: title".
  const link = { label: translate('PET.PROFILE.EDIT'), onPress: () => NavigationService.navigate<RouteName>(editor) };
  return (
    <Box testID={`section-${editor}`}>
      <Heading title={translate(title)} link={{ ...link, accessibilityLabel: `${link.label}: ${translate(title)}` }} />
      {children || (
        <Box padding={16} borderRadius={16} backgroundColorKey="kuv_sem_color_surface_containerLow">
          <Typography variant="body_md_regular" style={{ fontStyle: 'italic' }}>
            {translate(invitation)}
          </Typography>
        </Box>
      )}
    </Box>
  );
}

/** These fields are already in the header. */
const inHeader = new Set(['name', 'particularSigns', 'microchipCode']);

/** A list of what is filled in; undefined if that's nothing. */
function factsIn(sections: readonly PetFieldSection[], texts: PetTexts) {
  // Fields without a text are dropped along with those in the header, so a pet with only its name
  // filled in yields no facts.
  const facts = sections
    .flatMap(({ fields }) => fieldsShown(fields, texts))
    .filter((field) => !inHeader.has(field.name) && fieldText(field, texts));
  // An empty list element would be truthy and would keep Section from showing its invitation.
  if (facts.length === 0) return undefined;
  return (
    <List.Item>
      {facts.map((field) => (
        <Item.Inline key={field.name} title={translate(field.title)} feedback={fieldText(field, texts)} />
      ))}
    </List.Item>
  );
}

export const PetProfileScreen = withPet(({ pet }) => {
  // `resendPhoto` is only defined while a sent photo is left over and no save is running, so it
  // also decides whether the note about the unsaved photo appears.
  const { currentPetImage, headerWithShadow, onScrollAction, isSendingPhoto, isSaving, resendPhoto, photoOutcome } =
    usePetProfile(pet);
  // Kept in a variable because it's both tested and shown. With no facts but a microchip code, the
  // section holds just the microchip panel; with neither, it gets a falsy child and shows the
  // invitation.
  const about = factsIn(aboutSections, aboutTexts(pet));
  // A pet may have no list of contacts at all; that is treated like an empty one.
  const professionals = pet.professionals ?? [];
  // With large text it may be as high as the screen, so it's scrolled too.
  const isLargeText = useIsLargeText();
  // The pet is copied with the current image, so a photo that is still being sent is already
  // visible. A header that scrolls along never covers the content, so it gets no shadow.
  const header = (
    <PetProfileHeader
      pet={{ ...pet, image: currentPetImage }}
      withShadow={headerWithShadow && !isLargeText}
      isSendingPhoto={isSendingPhoto}
      isSaving={isSaving}
    />
  );
  // The frame's own scrolling is off because the scroll view inside does it. That lets the header
  // stay outside the scrolled content, and lets the scroll events switch its shadow.
  return (
    <PageFrame title={translate('PET.PROFILE.TITLE')} isScrollable={false}>
      {!isLargeText && header}
      <DSScrollView
        onScroll={onScrollAction}
        scrollEventThrottle={16}
        style={{ flex: 1, marginTop: -24, marginHorizontal: -16 }}
        contentContainerStyle={{ gap: 24, padding: 16, paddingBottom: 48 }}
      >
        {isLargeText && header}
        {resendPhoto && <NotSavedNote outcome={photoOutcome} onRetry={resendPhoto} />}
        <Section title="PET.PROFILE.ABOUT" editor="EditPetScreen" invitation="PET.PROFILE.NO_ABOUT">
          {(about || !!pet.microchipCode) && (
            <Box gap={8}>
              {about}
              {!!pet.microchipCode && <PetMicrochipInfo data={pet} />}
            </Box>
          )}
        </Section>
        <Section
          title="PET.PROFILE.MEDICAL_INFO"
          editor="PetMedicalInfoScreen"
          invitation="PET.PROFILE.NO_MEDICAL_INFO"
        >
          {factsIn(medicalSections(pet), medicalTexts(pet))}
        </Section>
        <Section title="PET.PROFILE.CONTACTS" editor="PetContacts" invitation="PET.PROFILE.NO_CONTACTS">
          {professionals.length > 0 && <PetContactRows contacts={professionals} />}
        </Section>
      </DSScrollView>
    </PageFrame>
  );
});
