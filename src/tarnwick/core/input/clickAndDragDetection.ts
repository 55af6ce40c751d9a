import { defineSystem } from '../declare';

export const create = () =>
  defineSystem({
    id: 'hit_test_click_and_drag_detection',
    entities: [],
    system() {},
  });
