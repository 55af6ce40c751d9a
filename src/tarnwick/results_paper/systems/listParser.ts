import { sfx } from '../../core/assets/assetDescriptors';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { parseExtraVocals } from '../../student/assetQueueHelpers';
import { ASCENDING, ASCENDING_AR, POTENTIAL_EXTRAS } from '../resultsAssets';
import { areSoundEffectsEnabled, SCORE_TYPE_PERCENT } from '../resultsConstants';
import { getTrophyName, getTrophyVocalKey } from '../trophyRules';

const ID = 'respListParser';

/** The clip that rises for as long as the count takes. */
export const ascentFor = (gain: number) =>
  ASCENDING_AR[Math.max(Math.floor((ASCENDING_AR.length * gain) / 100) - 1, 0)] as string;

/** Works out the trophies, in the very first frame, and loads the sounds that only this score needs. */
export const listParser = ({ engine }: Context) =>
  defineSystem({
    id: ID,
    entities: [],
    singleton: [
      { name: 'respData', component: 'respData' },
      { name: 'student', component: 'studentData' },
      { name: 'assets', component: 'assets' },
    ],
    system({ respData, student, assets }) {
      engine.systemApi.disable(ID);
      if (respData.getScoreType() !== SCORE_TYPE_PERCENT) return;

      const [previousBest, percent] = [respData.getPreviousBest(), respData.getPercentCorrect()];
      const trophy = getTrophyName(percent, student);
      respData.setPreviousBestTrophyName(getTrophyName(previousBest, student));
      respData.setTrophyName(trophy);
      if (respData.needsToPlayTrophyVocal()) {
        const needed = POTENTIAL_EXTRAS.filter(({ key }) => key === getTrophyVocalKey(trophy));
        parseExtraVocals(needed, respData.state.extraVocals, assets);
      }
      if (areSoundEffectsEnabled() && percent > previousBest)
        assets.add(sfx(ASCENDING, ascentFor(percent - previousBest)));
    },
  });
