import { expect, test, vi } from 'vitest';
import { countResources, startView } from '../testing';
import { corePackage, createCoreFactory, createView } from '.';

const scene = createView<object>({
  packages: [corePackage],
  setUp(context) {
    const { createText, createContainer } = createCoreFactory(context);
    createContainer({ id: 'box' });
    createText({ text: 'ship', style: { fontSize: 40 } });
  },
});

test('fifty views, opened and left, leave nothing behind', async () => {
  const resources = countResources();
  const before = resources.count();
  for (let i = 0; i < 50; i++) {
    const view = startView(scene, { props: {} });
    view.run(0.1);
    if (i % 5 === 0) await view.picture(); // the others are left before their renderer has started
    view.leave();
  }
  await vi.waitFor(() => expect(resources.count()).toEqual(before), 10_000);
  resources.giveBack();
}, 60_000);
