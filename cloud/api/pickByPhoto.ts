import { Refusal } from '../http/Refusal';

/** No real image recognition: the file size selects the response, so the same photo always gets the same one. */
export function pickByPhoto<Answer>(form: unknown, answers: readonly Answer[]): Answer {
  const photo = form instanceof FormData ? form.get('image') : undefined;
  const answer = photo instanceof File ? answers[photo.size % answers.length] : undefined;
  if (!answer) throw new Refusal(422, { message: 'No photo' });
  return answer;
}
