import { defineSystem } from '../../../../core/declare';
import { formatWithLocaleCommas } from '../../numberFormatting';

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
    state: { shown: new Map<string, string>() },
    system({ texts, bitmapTexts, state }) {
      const show = (id: string, ticker: Components['tickerText'], update: (text: string) => void) => {
        const text = createStr(ticker.state);
        if (text !== '' && state.shown.get(id) === text) return;
        state.shown.set(id, text);
        update(text);
      };
      for (const { id, tickerText, text } of texts) show(id, tickerText, text.updateText);
      for (const { id, tickerText, bitmapText } of bitmapTexts) show(id, tickerText, bitmapText.updateText);
    },
  });
