/*
 * Builds a PDF manual on request from the catalogue's model, the guides for its type and the
 * remedies for its faults. The model is found first, then everything is flattened into one list of
 * styled paragraphs in reading order, which pdfOf lays out.
 */
import { guidesFor } from '@/services/clients/support/guides';
import { catalogue } from '../appliances/catalogue';
import { remediesOf } from '../contents/remedies';
import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';
import { pdfOf, type Paragraph } from './pdfOf';

const safety: Paragraph[] = [
  ['heading', 'For your safety'],
  [
    'text',
    'This appliance is made for use at home. Keep its packaging away from children, and never use it with a damaged cable. Disconnect it from the power before you clean it, and leave repairs to a qualified technician. Start it from the app only when you know that it is safe to do so.',
  ],
];

/**
 * Numbers the steps from 1, each as a bold lead followed by its explanation. Further elements of a
 * step's tuple are ignored.
 */
const chapter = (title: string, steps: readonly (readonly [string, string, ...unknown[]])[]): Paragraph[] => [
  ['heading', title],
  ...steps.flatMap<Paragraph>(([step, how], index) => [
    ['lead', `${index + 1}. ${step}`],
    ['text', how],
  ]),
];

/** "manuals/CODE.pdf": the manual of the model with that code, made of the guides and remedies for its type. */
export const serveManuals: Area = async ({ address }) => {
  // The catalogue's names are turned into addresses, not the other way round: a model "AB 12 C"
  // answers to "manuals/AB12C.pdf". The comparison is exact, including upper and lower case.
  const model = catalogue.find(({ modelName }) => address === `manuals/${modelName.replaceAll(' ', '')}.pdf`);
  if (!model) throw new Refusal(404, { error: 'No such manual' });
  const { applianceTypeName: type, brand = '' } = model.record;
  // Only the brand's first letter is raised, so "kuv" becomes "Kuv". The title paragraph also
  // names the document in viewers.
  const body = await pdfOf([
    ['title', `${brand.charAt(0).toUpperCase()}${brand.slice(1)} ${model.modelName}`],
    ['lead', 'User manual'],
    ...safety,
    ...guidesFor(type).flatMap(({ title, steps, tip }): Paragraph[] => [
      ...chapter(title, steps),
      ['lead', 'Good to know'],
      ['text', tip],
    ]),
    ...remediesOf(type).flatMap(({ errorCode, title, steps }) => chapter(`Fault ${errorCode}: ${title}`, steps)),
  ]);
  return { body, contentType: 'application/pdf' };
};
