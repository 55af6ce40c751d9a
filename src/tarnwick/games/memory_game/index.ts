import { createAmbience } from '../../common/effects';
import { generateIntroPopup, RERIDE } from '../../popups';
import type { WordGameContent } from '../../student/activityProps';
import * as frame from '../common/activity';
import { piecesPackage } from '../common/pieces';
import { AMBIENCE, ASSETS, REQUIRED_EXTRAS } from './assets';
import { board, MOST_PAIRS } from './board';
import { choosing } from './choosing';
import { components } from './components';
import { feedback } from './feedback';
import { game } from './game';
import { ship } from './ship';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';

const deal = (content: WordGameContent, seed: number | string) =>
  frame.onBoards(frame.splitIntoBoards(frame.shuffledWords(content, seed), MOST_PAIRS));
type Dealt = ReturnType<typeof deal>[number];
const clips = ({ wordObj: { audio } }: Dealt) => (audio?.source ? [audio.source] : []);
const pictures = ({ wordObj: { image } }: Dealt) => (image?.source ? [image.source] : []);

/** Cards lie face down on a ship's sail: which two belong together? */
export default frame.defineActivity({
  prefix: 'mem',
  packages: [piecesPackage],
  components,
  systems: [
    game,
    frame.createListParser('mem', { requiredExtras: REQUIRED_EXTRAS, deal, clips, pictures }),
    frame.createIntroPopup('mem', generateIntroPopup({ bodyStr: INSTRUCTION, character: RERIDE })),
    frame.createDriver('mem', { assets: ASSETS, terminateSeconds: 1.5 }),
    ship,
    board,
    choosing,
    feedback,
    createAmbience('mem', AMBIENCE),
    frame.createHudLayout('mem'),
    frame.createDispatch('mem', {
      [frame.QUESTION_PASSED](dispatch, questions) {
        const { id, name } = questions.getFoundWord();
        dispatch.questionPassed({ question: questions.getCurrentQuestionNumber(), id, name, answers: name });
      },
    }),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
