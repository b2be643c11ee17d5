/*
 * Loads the English texts; for a shared key the app's text wins.
 */
import { addTexts } from '@/app/core/translate';
import appTexts from '@/generated/texts/app.en.json';
import startTexts from '@/generated/texts/start.en.json';

export const speakEnglish = () => addTexts({ ...startTexts, ...appTexts });
