import { logError } from '@/foundation/errors/logError';

/** Hands on a request's answer, for an effect. After the clean-up that it returns, the answer is dropped. */
export function followRequest<Answer>(
  request: Promise<Answer>,
  onAnswer: (answer: Answer) => void,
  onFailure: (error: unknown) => void = logError,
): () => void {
  let isCurrent = true;
  request.then((answer) => isCurrent && onAnswer(answer)).catch(onFailure);
  return () => {
    isCurrent = false;
  };
}
