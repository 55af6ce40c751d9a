import { backEasing } from '../../common/easing';
import { createTickerText } from '../../common/effects';
import { PELLWICK_SWIS_BOLD_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { ASCENDING, TICKER } from '../resultsAssets';
import { DEFAULT_TEXT_COLOUR, entityIDs, soundNames, TEXT_LAYER } from '../resultsConstants';
import { timeUntilThreshold } from '../trophyRules';
import { play, playWoosh } from './play';
import type { Scene } from './timeline';

const PERCENT_TEXT_X = 625;
const PERCENT_TEXT_Y = 350;
const PERCENT_TEXT_ENTRY_X = 1500;
const TICKER_CLIP_DUR = 0.4; // seconds

const ACCURACY_BITMAP_TEXT_STYLE = {
  fontFamily: PELLWICK_SWIS_BOLD_AR,
  fontSize: 100,
  textColour: DEFAULT_TEXT_COLOUR,
  alignH: 'center',
  maxWidth: 300, // its middle lies under that of the praise
} as const;

/** The big percentage: it slides in with the old score and counts to the new one. */
export function createScoreFeedback({ engine }: Pick<Context, 'engine'>) {
  const id = entityIDs.ACCURACY_TEXT;
  return {
    slideScoreIn({ camera, soundEffect, respData }: Scene) {
      createCoreFactory({ engine }).createText({
        id,
        text: `${respData.getPreviousBest()}%`,
        style: ACCURACY_BITMAP_TEXT_STYLE,
        x: camera.translateX(PERCENT_TEXT_ENTRY_X),
        y: camera.translateY(PERCENT_TEXT_Y),
        layer: TEXT_LAYER,
      });
      engine.entityApi.addComponent(id, createTween());
      engine.entityApi.getComponent(id, 'tween').add({
        target: engine.entityApi.getComponent(id, 'position'),
        duration: 0.2,
        values: { x: camera.translateX(PERCENT_TEXT_X) },
        props: { ease: backEasing.easeOut },
      });
      playWoosh(soundEffect);
    },

    count({ respData }: Scene) {
      const [previousBest, percent] = [respData.getPreviousBest(), respData.getPercentCorrect()];
      engine.entityApi.addComponent(id, createTickerText());
      const target = engine.entityApi.getComponent(id, 'tickerText');
      Object.assign(target.state, { suffix: '%', value: previousBest });
      const duration = timeUntilThreshold(previousBest, percent);
      engine.entityApi.getComponent(id, 'tween').add({ target, duration, values: { value: percent } });
    },

    playCountingSounds({ respData, soundEffect }: Scene) {
      const duration = timeUntilThreshold(respData.getPreviousBest(), respData.getPercentCorrect());
      play(soundEffect, { assetKey: ASCENDING, volume: 0.5, instanceName: soundNames.ASCENDING });
      play(soundEffect, {
        assetKey: TICKER,
        instanceName: soundNames.TICKER,
        requiredLoops: Math.floor(duration / TICKER_CLIP_DUR),
      });
    },
  };
}
