import type { Components } from '../document';
import { K2Answers } from './K2Answers';
import { K2BookQuestions, StemHeading } from './K2BookQuestions';
import * as options from './options';
import { PieceOfCakeLayoutContainer } from './PieceOfCakeLayoutContainer';

export { BookPdf } from './BookPdf';
export { type Book, booksQuery, narrationOf } from './bookQueries';
export { NarrationButton } from './NarrationButton';
export { pagesStyle } from './style';
export { useWayOn } from './useWayOn';

/** What the documents of this layout name. */
export const bookPieces = {
  PieceOfCakeLayoutContainer,
  K2BookQuestions,
  K2Answers,
  StemHeading,
  PieceOfCakeMultiChoiceContainer: options.PieceOfCakeMultiChoiceContainer,
  PieceOfCakeMultiChoiceSingleResponseContainer: options.SingleResponseOption,
  PieceOfCakeMultiChoiceMultiResponseContainer: options.MultiResponseOption,
  AnswerBox: options.AnswerBox,
  AnswerBoxMed: options.AnswerBoxMed,
  AnswerBoxSlim: options.AnswerBoxSlim,
  ImageSoundQuestion: options.ImageSoundQuestion,
} satisfies Components;
