import { playerOf } from '../common/typed_answer/fixtures';
import spellingRocket from './index';

export const playSpellingRocket = playerOf(spellingRocket, 'stw');
