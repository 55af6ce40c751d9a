import { defineSystem } from '../../../core/declare';
import { formatWithLocaleCommas } from '../../../core/helpers/numberFormatting';

/** A value that does not read as a number is shown as it is. */
export function createStr({ value, prefix, suffix, needsCommas }: Components['tickerText']['state']) {
  const number = Math.floor(Number(value));
  const isSet = value !== null && value !== '';
  const shown = Number.isNaN(number) ? value : needsCommas ? formatWithLocaleCommas(number) : number;
  return `${prefix ?? ''}${isSet ? shown : ''}${suffix ?? ''}`;
}

export const create = () =>
  defineSystem({
    id: 'ticker_text',
    entities: [
      { name: 'texts', components: ['tickerText', 'text'] },
      { name: 'bitmapTexts', components: ['tickerText', 'bitmapText'] },
    ],
    state: { shown: new WeakMap<Components['tickerText'], string>() },
    system({ texts, bitmapTexts, state }) {
      const show = (ticker: Components['tickerText'], update: (text: string) => void) => {
        const text = createStr(ticker.state);
        if (text !== '' && state.shown.get(ticker) === text) return;
        state.shown.set(ticker, text);
        update(text);
      };
      for (const { tickerText, text } of texts) show(tickerText, text.updateText);
      for (const { tickerText, bitmapText } of bitmapTexts) show(tickerText, bitmapText.updateText);
    },
  });
