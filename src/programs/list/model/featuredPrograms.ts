/*
 * Matches the steps of the cloud's page with entries of the list, in the page's order, and carries
 * its texts and style along.
 */
import type { ProgramListEntry, ProgramsInEvidence } from '../../model/ProgramListEntry';

interface FeaturedPage extends Partial<Pick<ProgramsInEvidence, 'isActive' | 'title' | 'subtitle'>> {
  styleInApp?: string;
  steps?: readonly ({ programName?: string; imagePath?: string } | null)[];
}

/** The cloud's featured programs that this appliance has; undefined for an empty response. */
export function featuredPrograms(page: unknown, list: readonly ProgramListEntry[]): ProgramsInEvidence | undefined {
  if (!page || Object.keys(page).length === 0) return undefined;
  const { isActive = false, title, subtitle, styleInApp: style, steps } = page as FeaturedPage;
  // Wrapping and flattening accepts a single step as well as an array; null steps and unknown
  // programs are left out.
  const programs = [steps ?? []].flat().flatMap((step) => {
    // A favourite has the same key as its program and stands before it, so it must be passed over.
    const program = list.find(({ key, isFavorite }) => key === step?.programName && !isFavorite);
    return program ? [{ program, imagePath: step?.imagePath }] : [];
  });
  return { isActive, programs, title, subtitle, style };
}
