import { my_words } from '#art';
import { FEWEST_WORDS, type ListWord, rowBin, shownWords, useSound } from '../../my_words';
import { Sign } from './signs';

/** Where the first words of a new list will stand: each takes its line. */
export function OpenLines({ words }: { words: ListWord[] }) {
  const count = shownWords({ words }).length;
  const numbers = Array.from({ length: FEWEST_WORDS }, (_, index) => index + 1).slice(count);
  return (
    <div className="OpenLines" aria-hidden="true">
      {numbers.map((number) => (
        <div key={number} className="WordListNumberedItem">
          <b>{number}</b>
          <Sign name="speaker" />
          <span className="WordListItemWord" />
        </div>
      ))}
      {count === 0 && <img src={my_words.images.firstWord} alt="" />}
    </div>
  );
}

/** The words of a list with their sentences. Only a list that is being written has bins. */
export function Words({ words, onDelete }: { words: ListWord[]; onDelete?: (word: ListWord) => void }) {
  const play = useSound();
  return (
    <ol className="WordList">
      {shownWords({ words }).map((word, index) => (
        <li key={word.id} className="WordListNumberedItem" data-word={word.id}>
          <b>{index + 1}</b>
          <button
            type="button"
            className="WordButton"
            aria-label={`Listen: ${word.word}`}
            onClick={() => play(word.audioSrc)}
          >
            <Sign name="speaker" />
          </button>
          <span className="WordListItemWord">{word.word}</span>
          <p>{word.sentence}</p>
          {onDelete && (
            <button
              type="button"
              className="WordButton DeleteButton"
              aria-label={`Delete ${word.word}`}
              {...rowBin('li', () => onDelete(word))}
            >
              <Sign name="bin" />
            </button>
          )}
        </li>
      ))}
    </ol>
  );
}
