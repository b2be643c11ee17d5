import { Refusal } from '../http/Refusal';

/** Nothing here can see. A photo's size in bytes picks the answer, so the same photo always gets the same one. */
export function pickByPhoto<Answer>(form: unknown, answers: readonly Answer[]): Answer {
  const photo = form instanceof FormData ? form.get('image') : undefined;
  const answer = photo instanceof File ? answers[photo.size % answers.length] : undefined;
  if (!answer) throw new Refusal(422, { message: 'No photo' });
  return answer;
}
