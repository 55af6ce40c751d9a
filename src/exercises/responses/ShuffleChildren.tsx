import { Children, type ReactNode, useState } from 'react';
import { shuffle } from './shuffle';

/** Its children in an order of their own, the same as long as they are on the page. */
export function ShuffleChildren({ children }: { children: ReactNode }) {
  const pieces = Children.toArray(children);
  const [order] = useState(() => shuffle(pieces.map((_, place) => place)));
  return order.map((place) => pieces[place]);
}
