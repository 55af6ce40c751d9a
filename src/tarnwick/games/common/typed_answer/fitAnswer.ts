import type { Context } from '../../../core/context';
import { measureText } from '../../../core/render/textStyle';
import { INPUT_TEXT_STYLE, DEFAULT_TAGS as tags } from './typedAnswerStyles';

const ROOM = 360; // from the speaker button to the mark
const { fontSize } = INPUT_TEXT_STYLE.textStyle;

/** Writes what the field is about to show as large as it can be: a row of wide letters must not run over the mark. */
export function fitAnswer({ engine }: Pick<Context, 'engine'>, answer: string) {
  const text = engine.entityApi.getComponent(`${tags.enteredText}_text`, 'text');
  const { yScale } = engine.getSingleton('camera').state;
  const { width } = measureText(answer, { ...text.state.style, fontSize }, 1, yScale);
  text.updateStyle({ fontSize: fontSize * Math.min(1, ROOM / width) });
}
