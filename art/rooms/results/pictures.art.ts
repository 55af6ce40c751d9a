import { at } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { littlePlanet } from '../../drawing/planet';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { logo } from '../site/logos';
import { backdrop } from './backdrop';
import { activityComplete, congratulations, scoreLabel, tick } from './lettering';
import { bronzeTrophy, goldTrophy, silverTrophy, sketchedTrophy, TROPHY_BOX } from './trophies';

const congratulation = (draw: () => string) => picture(450, 200, draw);
const trophyPicture = (draw: () => string) => picture(...TROPHY_BOX, draw);

export default {
  resultsScene: sheet(
    {
      'resultsPaper.png': picture(1280, 768, backdrop),
      'resultsLogo.png': picture(210, 68, () => logo(C.ink)),
    },
    { density: 2 },
  ),
  results: sheet(
    {
      'resultsOldScore.png': picture(283, 190, () => scoreLabel('Best', 'so far')),
      'resultsNewScore.png': picture(283, 190, () => scoreLabel('Your', 'score')),
      'resultsTrophyGold.png': trophyPicture(goldTrophy),
      'resultsTrophySilver.png': trophyPicture(silverTrophy),
      'resultsTrophyBronze.png': trophyPicture(bronzeTrophy),
      'resultsTrophyNo.png': trophyPicture(sketchedTrophy),
      'resultsCongratsGold.png': congratulation(congratulations.gold),
      'resultsCongratsSilver.png': congratulation(congratulations.silver),
      'resultsCongratsBronze.png': congratulation(congratulations.bronze),
      'resultsCongratsNo.png': congratulation(congratulations.none),
      'resultsCompleteTick.png': picture(149, 145, tick),
      'resultsActivityComplete.png': picture(486, 210, activityComplete),
      'resultsPlanet.png': picture(90, 90, () => at(45, 45, littlePlanet({ isAwake: true }), 0.36)),
    },
    { density: 2 },
  ),
} satisfies Art;
