import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { expect, test } from 'vitest';
import { block } from './style';

const toy = block('Toy', () => '.Toy { user-select: none; }');
function Toy() {
  toy.useGlobal();
  return null;
}

test('a sheet holds the names that Safari knows, too', () => {
  const root = createRoot(document.body);
  flushSync(() => root.render(<Toy />));
  expect(document.querySelector('[data-block=Toy]')?.textContent).toContain('-webkit-user-select:none');
  root.unmount();
});
