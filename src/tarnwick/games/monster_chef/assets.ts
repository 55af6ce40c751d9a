import { monster_chef, word_monster } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { WORD_MONSTER_ASSETS } from '../../popups';
import { INTRO_VOCAL } from '../common/activity';

/** Compiles only for a picture that the workshop makes. */
export const picture = (name: TextureOf<typeof monster_chef>) => name;
export const sound = (name: keyof typeof monster_chef.sounds) => name;

export const TIN = picture('kitchen/letterCanBacking.png');

/** Parts of sentences: the game plays a sound or a word before and after them. */
export const PROMPTS = {
  first: 'extraVocal_promptFirst',
  middle: 'extraVocal_promptNext',
  last: 'extraVocal_promptLast',
};
export const DOES_NOT_COME = {
  first: 'extraVocal_doesNotComeAtStartOf',
  middle: 'extraVocal_doesNotComeAfter',
  last: 'extraVocal_doesNotComeAtEndOf',
};
export const COMES = {
  first: 'extraVocal_comesAtStartOf',
  middle: 'extraVocal_comesAfter',
  last: 'extraVocal_comesAtEndOf',
};
export const IN = 'extraVocal_in';

export const REQUIRED_EXTRAS = [
  INTRO_VOCAL,
  { name: 'feedbackIn', key: IN },
  { name: 'promptFirst', key: PROMPTS.first },
  { name: 'promptNext', key: PROMPTS.middle },
  { name: 'promptLast', key: PROMPTS.last },
  { name: 'feedbackStartOf', key: DOES_NOT_COME.first },
  { name: 'feedbackEndOf', key: DOES_NOT_COME.last },
  { name: 'feedbackAfter', key: DOES_NOT_COME.middle },
  { name: 'expectedStartOf', key: COMES.first },
  { name: 'expectedAfter', key: COMES.middle },
  { name: 'expectedEndOf', key: COMES.last },
];

export const ASSETS = [...artOf(monster_chef, word_monster), ...WORD_MONSTER_ASSETS];
