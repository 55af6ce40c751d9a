import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'render_html_text',
    entities: [],
    system() {},
  });
