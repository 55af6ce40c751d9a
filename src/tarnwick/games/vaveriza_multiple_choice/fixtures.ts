import type { ActivityProps } from '../../student/activityProps';
import { launchActivity } from '../common/activity/fixtures';
import vaverizaChoice from './index';

export async function playVaverizaChoice(props: ActivityProps) {
  const play = await launchActivity(vaverizaChoice, 'smc', { props, soundSeconds: 0.5 });
  /** The Vaverizas that can be clicked. */
  const cards = () =>
    play.engine
      .getIDsOfFilteredEntities('smcVaveriza')
      .map((id) => ({ id, ...play.component(id, 'smcVaveriza').state }))
      .filter(({ id }) => play.component(id, 'hitTest').state.enabled);
  const waitToChoose = () => play.waitUntil(() => cards().length > 0);

  return {
    ...play,
    cards,
    waitToChoose,
    /** Clicks the right card or a wrong one. */
    choose(isRight: boolean) {
      waitToChoose();
      const card = cards().find(({ word }) => (word === play.word()) === isRight);
      if (!card) throw new Error('There is no such card');
      play.tap(card.id);
      return card.word;
    },
  };
}
