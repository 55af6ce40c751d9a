import { type LaunchOptions, launchActivity } from '../common/activity/fixtures';
import snap from './index';

export async function playSnap(options: LaunchOptions) {
  const play = await launchActivity(snap, 'snap', { soundSeconds: 0.3, ...options });
  const open = () =>
    play.engine
      .getIDsOfFilteredEntities('snapVaveriza')
      .find((id) => play.component(id, 'hitTest').state.enabled);
  const shown = () => play.questions.state.currentVaverizaWord;
  return {
    ...play,
    shown,
    /** Lets cards go by until there is one that matches, or one that does not. */
    waitForCard(isMatch: boolean) {
      for (let tenths = 0; !open() || (shown() === play.word()) !== isMatch; tenths += 1) {
        if (tenths > 400) throw new Error('No such card came');
        play.run(0.1);
      }
      play.run(0.1); // the keyboard finds it a frame later
    },
    take: () => play.tap(open() ?? ''),
  };
}
