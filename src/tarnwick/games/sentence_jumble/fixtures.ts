import { type LaunchOptions, launchActivity } from '../common/activity/fixtures';
import sentenceJumble from './index';
import { lettersOf } from './words';

export async function playSentenceJumble(options: Omit<LaunchOptions, 'soundSeconds'>) {
  const play = await launchActivity(sentenceJumble, 'sj', { soundSeconds: 0.2, ...options });
  const words = () =>
    play.engine
      .getIDsOfFilteredEntities('sjWord')
      .map((id) => ({ id, ...play.component(id, 'sjWord').state }));
  const open = () => words().filter(({ id }) => play.component(id, 'hitTest').state.enabled);

  play.waitUntil(() => open().length > 0);
  play.run(1); // the instruction has gone and the words are still
  const expected = () => play.questions.getSentence().pieces[play.questions.state.wordIndex]?.clean;

  return {
    ...play,
    words,
    open,
    expected,
    /** The sentence as far as it is built. */
    built: () =>
      words()
        .filter(({ index }) => index >= 0)
        .sort((a, b) => a.index - b.index)
        .map(({ id }) => play.component(lettersOf(id), 'text').state.text)
        .join(' '),
    /** The next word of the sentence, or one that is not. */
    wordThat(isRight: boolean) {
      const find = () => open().find(({ clean }) => (clean === expected()) === isRight);
      play.waitUntil(() => find() !== undefined);
      return find() as ReturnType<typeof open>[number];
    },
  };
}
