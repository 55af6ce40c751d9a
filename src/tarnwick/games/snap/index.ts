import { charactersPackage } from '../../characters/common';
import { vaverizaPackage } from '../../characters/vaveriza';
import { generateIntroPopup, TWITCH } from '../../popups';
import * as frame from '../common/activity';
import { fontSizeFor } from '../common/fontSize';
import { sceneryPackage } from '../common/scenery';
import { answer } from './answer';
import { ASSETS, REQUIRED_EXTRAS } from './assets';
import { background } from './background';
import { components } from './components';
import { game } from './game';
import { CARD_FONT_SIZE_RULES } from './rules';
import { INSTRUCTION, PRELOADER_MSGS } from './texts';
import { vaveriza } from './vaveriza';

/** Each word with those on the cards that don't match. */
function deal(content: Parameters<typeof frame.shuffledWords>[0], seed: number | string) {
  const words = frame.shuffledWords(content, seed);
  const names = words.map(({ wordObj }) => wordObj.name.trim());
  const fontSize = fontSizeFor(names, CARD_FONT_SIZE_RULES);
  return words.map((word, position) => ({
    ...word,
    distractorsAr: frame.distractorsFor(position, names, seed),
    fontSize,
  }));
}

/** One Vaveriza after another shows its card: is it the word on the poster? */
export default frame.defineActivity({
  prefix: 'snap',
  packages: [sceneryPackage, charactersPackage, vaverizaPackage],
  components,
  systems: [
    game,
    frame.createListParser('snap', { requiredExtras: REQUIRED_EXTRAS, deal, clips: () => [] }),
    frame.createIntroPopup('snap', generateIntroPopup({ bodyStr: INSTRUCTION, character: TWITCH })),
    frame.createDriver('snap', { assets: ASSETS, needsSchoolFont: true, terminateSeconds: 1.5 }),
    background,
    frame.createHudLayout('snap'),
    vaveriza,
    answer,
    frame.createDispatch('snap'),
  ],
  preloaderMessages: PRELOADER_MSGS,
  pauseMenuInstruction: INSTRUCTION,
});
