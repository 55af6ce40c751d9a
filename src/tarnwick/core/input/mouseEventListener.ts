import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'mouse_event_listener',
    entities: [],
    system() {},
  });
