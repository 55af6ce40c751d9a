import { SLEEP } from '../../common/orders';
import { defineSystem } from '../../core/declare';
import { getTrophyVocalKey } from '../trophyRules';

/** Says what the trophy means. */
export const vocal = () =>
  defineSystem({
    id: 'resp_vocal',
    entities: [],
    singleton: [
      { name: 'game', component: 'respGameState' },
      { name: 'vocalSound', component: 'vocalSound' },
      { name: 'respData', component: 'respData' },
    ],
    system({ game: { state }, vocalSound, respData }) {
      if (state.vocalState === 'hearTrophyFeedback') {
        const trophy = respData.getTrophyName();
        vocalSound.clearPlaylist();
        if (trophy) vocalSound.add(getTrophyVocalKey(trophy));
        state.vocalState = 'waitForPlaylistComplete';
      } else if (state.vocalState === 'waitForPlaylistComplete') {
        if (vocalSound.state.hasPlaylistFinished) state.vocalState = 'playlistComplete';
      } else if (state.vocalState === 'playlistComplete') state.vocalState = SLEEP;
      else if (state.vocalState === 'exit') {
        vocalSound.clearPlaylist();
        state.vocalState = SLEEP;
      }
    },
  });
