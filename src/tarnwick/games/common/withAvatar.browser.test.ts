import { afterEach, expect, test } from 'vitest';
import { createAvatar } from '../../characters/avatar';
import { createCharacterFactory } from '../../characters/common';
import type { ActivityProps } from '../../student/activityProps';
import { startView } from '../../testing';
import { defineActivity } from './activity';
import { activityProps } from './activity/fixtures';
import { showOf } from './fixtures';
import { withAvatar } from './withAvatar';

const play = defineActivity(withAvatar(showOf({ steps: { play() {} } })));

let view: ReturnType<typeof startView<ActivityProps>>;
afterEach(() => view?.leave());

test('the student stands on the stage and changes skin with the page', async () => {
  const props = activityProps({ words: ['ant'] });
  view = startView(play, { props });
  await view.launch();
  createCharacterFactory(view).createCharacter({ id: 'student' });
  view.engine.entityApi.addComponent('student', createAvatar());
  await view.until(() => view.engine.entityApi.hasComponent('student', 'spine'));
  const avatar = { items: [], skin: { tint: '0xff0000' } };
  view.render({ ...props, currentStudent: { ...props.currentStudent, avatar } });
  const tints = view.component('student', 'spine').state.tintQueue;
  await view.until(() => tints.some(({ tint }) => tint === '0xff0000'));
  expect(view.host.names()).not.toContain('onFailed');
});
