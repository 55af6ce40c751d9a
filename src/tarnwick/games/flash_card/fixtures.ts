import { playerOf } from '../common/typed_answer/fixtures';
import flashCard from './index';

export const playFlashCard = playerOf(flashCard, 'fc');
