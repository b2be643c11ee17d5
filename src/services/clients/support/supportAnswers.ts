/*
 * Answers support requests from the local guides, with two versions for films and manuals:
 * supportFiles builds links to files in the cloud, while supportAnswers returns empty lists and
 * covers further requests as well. The list of guides gives out ids, and a chosen id comes back as
 * the category whose steps are then looked up.
 */
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { configEndpoints } from '../../model/configEndpoints';
import type { DemoAnswers } from '../../model/endpoint';
import type { SupportSteps } from '../../model/records/supportRecords';
import { enrollmentGuides } from './enrollmentGuides';
import { guides, guidesFor } from './guides';

/** Guides that have a video. */
const filmed = new Set(['wifi-offline', 'laundry-smell', 'dishes', 'cold-food', 'cooling']);

/**
 * The picture table needs a key for each result, such as 'guide-wine' for 'wine'.
 */
const pictureOf = (guide: string) => packagedAddress(`guide-${guide}`);

function stepsOf(category: string | undefined): SupportSteps {
  const guide = guides.find(({ id }) => id === category);
  // An unknown category comes back under its own id with no steps, so the request is answered
  // instead of failing.
  if (!guide) return { id: category ?? '', title: '', description: '', steps: [] };
  const { id, title, description, tip } = guide;
  const steps = guide.steps.map(([step, how]) => ({ title: step, description: how }));
  return { id, title, description, tip, steps, image: pictureOf(id) };
}

/** The films and the manual of an appliance, which are files of the cloud at this URL. */
export const supportFiles = (cloudUrl: string) =>
  ({
    // For 'DW' this gives the films dishes and wifi-offline; for 'TV', whose own guide isn't
    // filmed, only wifi-offline.
    getVideoTutorials: ({ applianceType }) => ({
      payload: guidesFor(applianceType)
        .filter(({ id }) => filmed.has(id))
        .map(({ id, title }) => ({ title, photo: pictureOf(id), link: `${cloudUrl}/assets/videos/${id}.mp4` })),
    }),
    // Encoding keeps a slash in the code from splitting the path: 'A/1' becomes A%2F1.pdf.
    getManual: (productCode) => ({
      productCode,
      manuals: [{ language: 'en', link: `${cloudUrl}/manuals/${encodeURIComponent(productCode)}.pdf` }],
    }),
  }) satisfies DemoAnswers<typeof configEndpoints>;

/** The demo has neither films nor manuals, since it needs no network. */
export const supportAnswers = {
  getVideoTutorials: () => ({ payload: [] }),
  getManual: (productCode) => ({ productCode, manuals: [] }),
  getSupportCategory: ({ applianceType }) => ({
    categories: guidesFor(applianceType).map(({ id, title, description }) => ({ id, title, description })),
  }),
  getSupportSteps: ({ category }) => stepsOf(category),
  // A type without an enrollment guide gets the steps for an offline appliance, so there is help
  // to show in that case too.
  getTutorialHelp: ({ type = '' }) => enrollmentGuides[type] ?? stepsOf('wifi-offline'),
  // One installer has a dealer and the other has null, so both forms of a card occur.
  getInstallers: () => ({
    payload: {
      cards: [
        {
          id: 'hartley',
          status: 'PENDING',
          lastUpdate: 1_767_000_000,
          installer: {
            type: 'STANDARD',
            fullName: 'Tom Hartley',
            company: 'Hartley Heating',
            phoneNumber: '+44 7700 900412',
            email: 'tom@hartley.example',
            dealer: {
              fullName: 'Priya Nair',
              company: 'Northfield Service Centre',
              phoneNumber: '+44 113 496 0871',
              email: 'desk@northfield.example',
            },
          },
        },
        {
          id: 'okafor',
          status: 'PENDING',
          lastUpdate: 1_766_000_000,
          installer: {
            type: 'STANDARD',
            fullName: 'Grace Okafor',
            company: 'Clear Air Cooling',
            phoneNumber: '+44 7700 900655',
            email: 'grace@clearair.example',
            dealer: null,
          },
        },
      ],
    },
  }),
} satisfies DemoAnswers<typeof configEndpoints>;
