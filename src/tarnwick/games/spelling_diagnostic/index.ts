import type { ViewEntry } from '../../core/context';
import { chooseRandomElement } from '../../core/helpers/arrayUtils';
import { generateIntroPopup } from '../../popups';
import type { ActivityProps, WordGameContent } from '../../student/activityProps';
import * as frame from '../common/activity';
import { createUserInput, createWordField } from '../common/typed_answer';
import { answers, dispatch } from './answers';
import { REQUIRED_EXTRAS } from './assets';
import { batches } from './batches';
import { clips } from './clips';
import { components } from './components';
import { createGame } from './game';
import { createLoadQuestionsPopup } from './loadQuestionsPopup';
import { INPUT_TEXT_PROMPT_STR, INSTRUCTION, PAUSE_MENU_INSTR } from './texts';
import { LAVA_THEME, type Theme, UNDERWATER_THEME } from './themes';

/** The host chooses each word by the answers before it. */
const inOrder = ({ words }: WordGameContent) => words.map((wordObj) => ({ wordObj }));

/** The test in one of its landscapes. */
export const createDiagnostic = ({
  preloaderMsgs,
  landscapeModule,
  scenery,
  assets,
  popupCharacter,
}: Theme) =>
  frame.defineActivity({
    prefix: 'sd',
    packages: [landscapeModule],
    components,
    systems: [
      createGame(popupCharacter),
      createLoadQuestionsPopup(popupCharacter),
      frame.createListParser('sd', {
        requiredExtras: REQUIRED_EXTRAS,
        deal: inOrder,
        clips: frame.wordAndSentenceClips,
        mayBeEmpty: true,
      }),
      batches,
      clips,
      frame.createIntroPopup('sd', generateIntroPopup({ bodyStr: INSTRUCTION, character: popupCharacter })),
      createUserInput('sd', { isSilent: true }),
      answers,
      createWordField('sd', { placeholder: INPUT_TEXT_PROMPT_STR, hasProgressBar: false }),
      frame.createVocals('sd', {
        playlists: { hearWordAndSentence: frame.wordAndSentence },
        onSpeaker: 'hearWordAndSentence',
      }),
      frame.createPrompt('sd', { seconds: 10, order: 'hearWordAndSentence' }),
      frame.createDriver('sd', { assets, terminateSeconds: 0.4 }),
      ...scenery,
      dispatch,
    ],
    preloaderMessages: preloaderMsgs,
    pauseMenuInstruction: PAUSE_MENU_INSTR,
    setUp: ({ engine }) => engine.addSingletons(['sdReceivedData']),
    /** No frame runs while the tab is hidden, but the words go on arriving: all of them wait here. */
    render: (batch, { engine }) => engine.getSingleton('sdReceivedData').state.batches.push(batch),
  });

const diagnostics = [LAVA_THEME, UNDERWATER_THEME].map(createDiagnostic);

/** A child hears words and spells them. The host sends more while the test is taken, and ends it; nobody is praised. */
const spellingDiagnosticsView: ViewEntry<ActivityProps> = (launch) =>
  chooseRandomElement(diagnostics)({ ...launch, props: { ...launch.props, currentStudent: {} } });
export default spellingDiagnosticsView;
