import type { Instance } from '../../../core/declare';
import { defineQuestionList } from '../../common/activity';

const fcQuestionData = defineQuestionList('fcQuestionData');
export default fcQuestionData;

declare global {
  interface Components {
    fcQuestionData: Instance<typeof fcQuestionData>;
  }
}
