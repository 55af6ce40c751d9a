import { focusNeighbour, type ListWord, shownWords, useSound } from '../../my_words';
import { Sign } from './signs';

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
              onClick={({ currentTarget }) => {
                focusNeighbour(currentTarget, 'li');
                onDelete(word);
              }}
            >
              <Sign name="bin" />
            </button>
          )}
        </li>
      ))}
    </ol>
  );
}
