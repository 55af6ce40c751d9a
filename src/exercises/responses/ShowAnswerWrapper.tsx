import type { ReactNode } from 'react';
import type { DataOfKind } from '../document';
import { useAnswerOffer } from '../model';

/** Its question lets the student look at the right answer. */
export function ShowAnswerWrapper({
  questionIndex,
  children,
}: DataOfKind<'ShowAnswerWrapper'> & { children: ReactNode }) {
  useAnswerOffer(questionIndex);
  return children;
}
